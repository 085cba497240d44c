// The firebird, and the bear who plays for the fair.
#include "media/parts/BeastHead.h"
#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"

namespace art::slot_kolvenna {

static constexpr Colour gold = 0xffc828;

// Carved from limewood, and lacquered; it stands on a stick.
void firebird(Figure& figure, double phase) {
    constexpr Finish lacquered{.gloss = .9, .focus = 60, .fuzz = .2, .flesh = .3, .glow = .06};
    // One value drives both the wing's tilt and the opening of the beak, so that he calls as he
    // beats his wing.
    const double lift = pulse(phase, 2);
    Sculpture bird;
    for (int i = 0; i < 7; i++) {  // every feather of his tail ends in an eye
        // The angle counts from straight up, because y grows downwards and `way` is {sin, -cos}.
        // Without the swing, the tail fans from -1.62, almost level to the left, to -1.62 + 6 *
        // .33 = .36, a little right of upright. Even feathers have a `far` of 54, odd ones 59.
        const double a = -1.62 + i * .33 - .03 * swing(phase), far = 54 + i % 2 * 5.;
        const Vec way{std::sin(a), -std::cos(a), 0}, root{67, 84, -12};
        // The feather spans .62 - .52 = .1 to .62 + .52 = 1.14 of `far`, so the eye, dyed at .95,
        // still lies on it.
        Mass& plume = bird.mass(lacquered).ball(root + way * (far * .62), {10, far * .52, 4}, i % 2 ? Colour(0xff7a10) : Colour(0xf83010), a);
        plume.dye(root + way * (far * .95), {7.4, 9, 20}, gold, .1, a).dye(root + way * (far * .95), {4.4, 5.6, 20}, 0x10a0a8, .1, a);
    }
    bird.mass(finish::wood, 2).limb({84, 106, 0}, 4, {84, 124, 0}, 4, 0xe0a050).ball({84, 126, 0}, {26, 6, 16}, 0xe0a050);
    Mass& body = bird.mass(lacquered, 9);
    body.ball({80, 90, 0}, {30, 24, 24}, 0xff6410).chain({{{96, 84, 4}, 17}, {{106, 62, 8}, 12}, {{106, 46, 10}, 11}}, 0xff7c14)
        .dye({96, 96, 24}, {22, 22, 24}, gold, .7);
    const Joint wing({86, 80, 22}, {.tilt = 1.15 - .4 * lift});
    // The count runs down so that the feathers build up from the back: z is -3 for i = 3 and 3 for
    // i = 0.
    for (int i = 3; i >= 0; i--) bird.mass(lacquered, 1.5).on(wing)
        .ball({i * 2. - 2, 20. - i * 4, 3. - i * 2}, {8, 22, 5}, i % 2 ? Colour(0x0c8c98) : Colour(0x20c8c0), -.14 * i);
    const Joint neck({108, 42, 14}, {.turn = .46 - .3 * pulse(phase), .nod = -.02, .tilt = .05});
    // Crest and head hang on the same joint and turn as one. The outer rods end 13.2 to the side
    // and 3 lower than the middle one.
    for (const double lean : {-.6, 0., .6}) {
        bird.mass(finish::metal).on(neck).limb({lean * 8, -18, 0}, 1.6, {lean * 22, -33 + std::abs(lean) * 5, 0}, 1.2, gold);
        bird.mass(finish::lacquer).on(neck).ball({lean * 22, -34 + std::abs(lean) * 5, 0}, 4.4, lean == 0 ? Colour(0xf82030) : Colour(0x20c8c0));
    }
    fowlHead(bird, {.joint = neck, .size = 22, .plumage = 0xff8c18, .beak = 0xffe070, .length = 1.1, .deep = .3, .hook = .14, .open = .4 * lift,
                    .iris = 0x1890b8, .eye = 1.1, .closed = moment(phase, .5, .2), .plumes = lacquered});
    bird.put(figure);
    figure.outline({0x380c04, .95});
}

void accordionBear(Figure& figure, double squeeze) {
    constexpr Colour fur = 0xa8602c, blue = 0x2060d0;
    // Half the width of the bellows: 34 at a squeeze of 0 and 46 at 1. Arms, side boards and paws
    // take their places from it as well, so the bear keeps hold of the accordion.
    const double wide = 34 + 12 * squeeze;
    {
        Sculpture bear;
        for (const double side : {-1., 1.}) {
            bear.mass(finish::fur, 6).limb({65 + side * 22, 156, 0}, 15, {65 + side * 26, 184, 0}, 15, fur)
                .ball({65 + side * 30, 190, 14}, {20, 10, 16}, fur);
            bear.mass(finish::cloth, 8).limb({65 + side * 16, 150, 0}, 22, {65 + side * 25, 174, 0}, 18, blue);
        }
        bear.mass(finish::cloth, 10).ball({65, 126, 0}, {46, 48, 36}, 0xe82c30).dye({65, 126, 30}, {5, 60, 30}, 0xffe8b0, .1)
            .dye({65, 176, 0}, {90, 24, 90}, blue, .1);
        for (const double side : {-1., 1.}) bear.mass(finish::cloth, 8)
            .chain({{{65 + side * 34, 100, 4}, 15}, {{65 + side * (wide + 16), 120, 12}, 13}, {{65 + side * (wide + 14), 130, 24}, 11}}, 0xe82c30);
        const Joint neck({65, 52, 20}, {.turn = .24, .nod = -.02, .tilt = .1 * squeeze});
        beastHead(bear, {.joint = neck, .size = 39, .coat = fur, .mask = 0xf0c890, .iris = 0x5a3414, .muzzle = .34, .broad = 1.12, .cheeks = 0,
                         .ears = Ears::round, .ear = .84, .eye = 1.04, .closed = -.1, .laugh = .9});
        Mass& cap = bear.mass(finish::cloth, 5).on(neck);
        cap.ball({0, -32, 2}, {32, 17, 30}, blue).dye({0, -21, 10}, {50, 4, 50}, gold, .1);
        cap.ball({0, -20, 26}, {22, 4, 15}, 0x183c90);
        bear.put(figure);
    }
    rose(figure, {90, 20}, 8, 0xf03050);
    // The bellows fan out between his paws.
    figure.add(matter::silk, blob({{65 - wide, 108, corner}, {65, 96 - 6 * squeeze}, {65 + wide, 108, corner}, {65 + wide, 150, corner}, {65, 142},
                                   {65 - wide, 150, corner}}), 0xf8e8d0, [&](cairo_t* c) {
        // The outermost folds lie at 5 / 5.4 of the half-width, just within the edge, and spread
        // with it.
        for (int i = -5; i <= 5; i++) drawn(curve({{65 + i * wide / 5.4, 90}, {65 + i * wide / 5.4, 156}}), i % 2 ? 0xd82030 : 0xb89068, 4)(c);
    });
    // The paws are a sculpture of their own, put after the bellows and the side boards; within the
    // first one they would vanish behind the accordion.
    Sculpture hands;
    for (const double side : {-1., 1.}) {
        const double x = 65 + side * (wide + 9);
        figure.add(matter::lacquered, turned(plate(x - 11, 100, 22, 56, 5), {x, 128}, side * .12), blue);
        for (int i = 0; i < 4; i++) figure.mark(disc({x, 109. + i * 12}, 3), 0xfff4e0);
        Mass& paw = hands.mass(finish::fur, 3).ball({x + side * 7, 130, 0}, {12, 14, 12}, fur);
        for (const double toe : {-8., 0., 8.}) paw.ball({x - side * 3, 130 + toe, 6}, {7, 4.6, 6}, fur);
    }
    hands.put(figure);
}

void bearCheers(Figure& figure) {
    figure.stamp(placed([](cairo_t* c) {
        // The area begins at -20 because the paws reach past the origin: at a squeeze of 1 the
        // left one is centred at 65 - 55 - 7 = 3 and, with a radius of 12, ends at -9.
        Figure bear(c, Area{-20, -20, 180, 230});
        accordionBear(bear, 1);
        bear.canvas.put(c);
    }, {118, 58}, 1.36));
}

}  // namespace art::slot_kolvenna
