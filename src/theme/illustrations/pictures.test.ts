/** @jest-environment node */
import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import * as pictures from './pictures';

const assets = join(__dirname, '../../common/assets');

test.each([
  ['image/pekto/carousel/carousel-image-5-fr.png', 'imagePektoCarouselCarouselImage_5Fr'],
  ['image/logo/48/yelto-simple.png', 'imageLogo_48YeltoSimple'],
  [
    'image/payment/seamlessPayOnboardingCarousel/carousel1.png',
    'imagePaymentSeamlessPayOnboardingCarouselCarousel1',
  ],
  ['icons/Shops/dkm-background-new.png', 'iconsShopsDkmBackgroundNew'],
])('%s is called %s', (_file, name) => {
  expect(pictures).toHaveProperty(name);
});

test('every packaged picture has its entry, and none is a copy of another', () => {
  const files = ['icons', 'illustrations', 'image'].flatMap((folder) =>
    readdirSync(join(assets, folder), { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith('.png') && !/@\dx\.png$/.test(file))
      .map((file) => join(assets, folder, file)),
  );
  expect(Object.keys(pictures)).toHaveLength(files.length);
  // The contents are read as base64 text because a Set compares strings by value. Buffers would
  // differ by identity, so two equal files would still count as two.
  const contents = new Set(files.map((file) => readFileSync(file, 'base64')));
  expect(contents.size).toBe(files.length);
});
