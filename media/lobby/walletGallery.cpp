// The pictures of the wallets' pop-ups.
#include "media/lobby/brandGallery.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/Frames.h"
#include "media/lobby/listGallery.h"
#include "media/lobby/stacked/Cabinet.h"
#include "media/parts/Coins.h"
#include "media/parts/Panels.h"
#include "records/skins/BrandSkins.h"

namespace art {

namespace {

// Gives the frame the same parameters as the other drawings of a wallet, so that `addWalletArt`
// can list them together.
void walletFigureBox(cairo_t* c, const BrandLook& brand, Size size) {
    rimmedField(c, brand, 10, size);
}

// The picture of a wallet that is closed: a sign on a grey coin.
void shutWallet(cairo_t* c, const BrandLook& brand, Size size, const Drawing& glyph) {
    walletFigureBox(c, brand, size);
    const Point middle{size.w / 2, size.h / 2};
    // Slanting stripes, 14 units apart, each 8 units further left at the bottom than at the top.
    // Those within 26 units of the middle are left out, as the coin stands there.
    for (double x = 14; x < size.w - 14; x += 14)
        if (std::abs(x - middle.x) > 26) drawn(curve({{x + 4, 11}, {x - 4, size.h - 11}}), {0xc4cfe8, .22}, 4)(c);
    // The coin is measured by the height alone. At a height of 100 the silver has a radius of 46
    // and the enamel 37, which leaves a rim of 9. The sign comes last, on top of both.
    Figure p(c, size);
    p.add(matter::forged(metal::silver, 2.4), disc(middle, size.h * .46));
    p.add(matter::enamel, disc(middle, size.h * .37), glazed(0, size.h, hue::steel));
    place(c, p.canvas, 1);
    sign(c, glyph, middle, size.h * .26);
}

void walletUnderRepair(cairo_t* c, const BrandLook& brand, Size size) {
    // A spanner that stands upright around the origin, with the gap of its jaw between -.2 and .2
    // at the top. It is turned by 45 degrees below.
    const Shape head = facet("-.2,-1.1 -.2,-.6 .2,-.6 .2,-1.1 .55,-.8 .55,-.35 .2,-.1 .2,1.1 -.2,1.1 -.2,-.1 -.55,-.35 -.55,-.8");
    shutWallet(c, brand, size, painted(turned(head, {0, 0}, pi / 4), white));
}

void walletToCome(cairo_t* c, const BrandLook& brand, Size size) {
    shutWallet(c, brand, size, painted(facet("-.7,-.95 .7,-.95 .7,-.65 .14,0 .7,.65 .7,.95 -.7,.95 -.7,.65 -.14,0 -.7,-.65"), white));
}

// A plate between two rails. The words above the slider of a wallet stand on it.
void walletBand(cairo_t* c, const BrandLook& brand, Size size) {
    // The plate takes 64% of the width, and the rails run from its sides to 8 units before the
    // picture's edge. At a width of 300 the plate goes from 54 to 246 and the right rail from 246
    // to 292. The plate is drawn after the rails and so covers their inner ends.
    const double middle = size.h / 2, half = size.w * .32;
    Figure rails(c, size);
    for (const double side : {-1., 1.}) {
        const double from = size.w / 2 + side * half, to = size.w / 2 + side * (size.w / 2 - 8);
        rails.add(matter::cast(brand.metal), strand({{from, middle}, {to, middle}}, 5, 1.6));
        rails.add(matter::cast(brand.metal), disc({lerp(from, to, .55), middle}, 4));
    }
    place(c, rails.canvas, 1.2);
    placed([&](cairo_t* c) { pointedPlate(c, brand, {2 * half, size.h}); }, {size.w / 2 - half, 1})(c);
}

void arrowsRoundCoin(cairo_t* c, const BrandLook& brand, Size size) {
    const Size made{96, 96};
    const Point middle{48, 47};
    fit(c, made, size, [&](cairo_t* c) {
        coin(c, middle, 22);
        Figure p(c, made);
        // Two arrows, half a turn apart. Each shaft has seven points over 6 * .35 = 2.1 radians,
        // and its head starts at 2.02, so that the two overlap without a gap. The tip is at 2.6,
        // which is short of pi, where the other arrow begins.
        for (double from : {-1.25, pi - 1.25}) {
            Line path;
            for (int i = 0; i <= 6; ++i) path.push_back(middle + dial(from + i * .35, 35));
            const double end = from + 2.02;
            const Shape head = facet({middle + dial(end, 46), middle + dial(end + .58, 35), middle + dial(end, 24)});
            p.add(matter::lacquer(2.4), together({strand(path, 4, 11), head}), glazed(4, 110, from < 0 ? hue::green : hue::blue));
        }
        p.outline(alpha(Colour(brand.panel) * .6, .9), 1.2);
        place(c, p.canvas, 2);
    });
}

// The brand has no influence here; the parameter is there so that the function fits into the list
// in `addWalletArt`.
void walletThumb(cairo_t* c, const BrandLook&, Size size) { coin(c, {size.w / 2, size.h / 2 - 1}, size.w * .46); }

// The filled part of a slider. Some brands also use this picture for the picker's field, others for the chosen row of a
// list.
void filledTrack(cairo_t* c, const BrandLook& brand, Size size) {
    constexpr double edge = 1.5;
    panel(c, {edge, edge, size.w - 2 * edge, size.h - 2 * edge}, 8, {0x6ab4ff, 0x1f6ad0, 0x10408c}, {&brand.metal, 1.8});
}

// These keys are the same for all brands, while those in `addWalletArt` come from the wallet's
// skin.
constexpr BrandPicture walletPieces[] = {{"Wallet/greyBG", walletBand}, {"Wallet/transferIcon", arrowsRoundCoin}, {"Wallet/line", rowLine},
                                         {"Wallet/walletAdjustBar", [](cairo_t* c, const BrandLook& brand, Size size) { sliderTrack(c, brand, false, size); }},
                                         {"Wallet/walletAdjustBarFull", [](cairo_t* c, const BrandLook& brand, Size size) { sliderTrack(c, brand, true, size); }}};

// The drawings keep a reference to `brand`, so it must live for as long as they can be called.
// `draw` and `facing` are copied instead, because the lists they come from are gone after the
// loops.
void addWalletArt(Gallery& gallery, const BrandLook& brand, const WalletArt& art) {
    for (const auto& [picture, draw] : {std::pair{&art.amountFrame, &walletFigureBox}, {&art.underMaintenance, &walletUnderRepair},
                                        {&art.notYetOpen, &walletToCome}, {&art.thumb, &walletThumb}})
        gallery.add(picture->key, [&brand, draw = draw](cairo_t* c, const Wanted& wanted) { draw(c, brand, wanted.size); });
    gallery.add(art.trackBefore.key, [&brand](cairo_t* c, const Wanted& wanted) { filledTrack(c, brand, wanted.size); });
    for (const auto& [button, facing] : {std::pair{&art.less, -1.}, {&art.more, 1.}})
        addTouch(gallery, *button, [&brand, facing = facing](cairo_t* c, const Wanted& wanted, bool pressed) {
            // The arrow points to the right. A factor of -1 mirrors it for `less`, which moves its
            // tip from 1 to -1.
            const Shape arrow = scaled(blob("-.6,-.9 | 1,0 | -.6,.9 |"), {0, 0}, facing, 1);
            roundButton(c, brand, painted(arrow, white), hue::blue, pressed, wanted.size);
        });
    addTouch(gallery, art.exchange, [&brand](cairo_t* c, const Wanted& wanted, bool pressed) {
        // This arrow points right and lies almost wholly above the middle. Half a turn about the
        // origin makes the second one, which points left below it.
        const Shape arrow = facet("-.9,-.62 .3,-.62 .3,-.95 1.05,-.45 .3,.05 .3,-.28 -.9,-.28");
        wideButton(c, brand, painted(together({arrow, turned(arrow, {0, 0}, pi)}), white), hue::blue, pressed, wanted.size);
    });
    addTouch(gallery, art.confirm, [&brand](cairo_t* c, const Wanted& wanted, bool pressed) {
        bareButton(c, brand, hue::green, pressed, 14, wanted.size);
    });
}

}  // namespace

void addWallets(Gallery& gallery, const BrandLook& brand) {
    // A brand without skins gets only the common pictures, and either of the two wallets may be
    // absent.
    if (const BrandSkins* skins = skinsOf(brand.id))
        for (const WalletSkin* wallet : {skins->wallet, skins->liveWallet})
            if (wallet) addWalletArt(gallery, brand, wallet->art);
    // This comes last: if a brand has a narrow track for the slider, it replaces the track from `addWalletArt`.
    addBrandPictures(gallery, brand, walletPieces);
}

}  // namespace art
