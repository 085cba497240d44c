// The tiger of the arena, and its champion.
#include "media/parts/Strides.h"
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

void tigerHead(Figure& figure, double phase) {
    // The roar opens only the lower jaw. Jaw and mouth move down by the same amount as they grow,
    // so their upper edges stay at 73 and 72: with a roar of 7 the chin drops from 107 to 115.4.
    // Tongue and lower fangs move by the full roar.
    const double roar = 7 * pulse(phase);
    figure.twins(matter::fur, oval({39, 20}, 14, 15, -.4), 0x30140c, painted(oval({41, 23}, 8, 9), 0xffe0c0));
    figure.twins(matter::fur, facet("44,36 22,44 28,50 10,60 22,64 12,78 27,78 24,92 40,88 46,102 75,96 75,50"), down(36, 100, {0xffb040, 0xfff8ec, 0xffffff}),
                 painted(together({leaf({18, 58}, {42, 72}, 2.6, 3), leaf({22, 78}, {46, 84}, 2.4, 2)}), 0x20100c));
    // Only the left half is listed; the finish below adds the mirrored copy for the right.
    const Drawing stripes = all({painted(together({oval({56, 44}, 13, 11), oval({48, 72}, 15, 13)}), {0xfff8ec, .9}),
                                 painted(together({leaf({76, 20}, {56, 15}, 2.6, 2), leaf({76, 28}, {52, 24}, 2.8, 2),
                                                   leaf({76, 36}, {62, 33}, 2), leaf({32, 36}, {46, 28}, 2.6),
                                                   leaf({28, 46}, {44, 60}, 3, 3), leaf({28, 60}, {48, 72}, 2.8, 3)}), 0x20100c)});
    Clay(figure).mass(blob("75,10 106,18 120,48 114,78 96,96 75,100 54,96 36,78 30,48 44,18"), .7).swell(oval({75, 56}, 10, 22), 4)
        .finish(matter::fur, all({filled(down(10, 90, {0xffb030, 0xf07010})), stripes, mirrored(stripes)}));
    slantedEyes(figure, {.centre = {75, 47}, .radius = 5.6, .bright = 0xd8f040, .dark = 0x488810, .lid = 0xf08820, .pupil = .4, .rimWidth = 1.8}, 37, .7);
    figure.twinMarks(painted(leaf({68, 47}, {44, 35}, 2.6), 0x20100c));
    figure.add(matter::fur, oval({75, 90 + roar * .6}, 21, 17 + roar * .6), 0xfff8ec);
    figure.mark(oval({75, 86 + roar * .5}, 16, 14 + roar * .5), 0x500818);
    figure.add(matter::wax, oval({75, 93 + roar}, 9, 6), 0xf86078);
    figure.twins(matter::porcelain, together({facet("59,76 67,76 63,92"), moved(facet("62,97 68,99 66,89"), {0, roar})}));
    // The cheeks go over the mouth and hide the roots of the upper fangs.
    figure.twins(matter::fur, oval({63, 72}, 14, 9, -.2), 0xfffaf0, spots(7, {54, 68}, {68, 77}, .7, .9, 0x40201c));
    figure.add(matter::wax, blob("65,59 | 85,59 | 80,66 75,70 | 70,66"), 0xe86878);
    whiskers(figure, {75, 66}, 52);
}

void roaringTiger(Figure& figure, double phase) {
    tigerHead(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    // tigerHead draws neither outline nor halo, so that it can also be pasted onto a body; they
    // are added here, once the name is on.
    figure.outline({0x280c04, .95});
    figure.halo({75, 62}, 72, {{0, {0xffe070, .9}}, {1, {0xffb020, 0}}});
}

void boxer(Figure& figure, const Boxer& how) {
    constexpr Hue hair{0x785060, 0x38202c, 0x140810}, shirt{0x78fff0, 0x10a8b8, 0x085868}, shorts{0xffe070, 0xf89818, 0xa84808},
        tights{0x7080b8, 0x343f78, 0x141a40}, boots{0xff8070, 0xe02838, 0x700818};
    // Offsets are multiples of u, the size of the face, so the whole boxer scales with it.
    const double u = how.size, sway = .14 * swing(how.phase, 2), wind = .3 * swing(how.phase);
    // The sway carries the face and, through the neck, the body; abs makes the head dip at either
    // end of it.
    const Actor her{.face = {.centre = how.face + Point{sway, std::abs(sway) * .5} * u, .size = u, .skin = 0xc88050, .blush = 0xd85840, .lips = 0xb02838,
                             .iris = 0x784018, .lidColour = 0xd84070, .eyeSize = .84, .smile = how.lifted ? 1. : .4, .skull = Skull::square,
                             .mood = how.lifted ? Mood::shouting : Mood::plain, .turn = -.36, .frown = how.lifted ? 0. : .8},
                    .tilt = how.lifted ? 0 : -.06, .hips = {.2, 4.3}, .belly = -.15, .build = 1.18};
    const auto at = [&](double x, double y, bool sharp = false) { return Node(her.neck() + Point{x, y} * u, sharp); };
    const Point crown = her.face.centre + Point{.4, -1.3} * u;
    // Wind pushes the third point out while it pulls the end in, so the tail waves instead of
    // swinging stiffly. It comes first to hang behind the body.
    tail(figure, {crown, crown + Point{1.4, .1} * u, crown + Point{1.9 + wind, 1.6} * u, crown + Point{1.5 - wind, 3.2} * u}, u * .8, u * .16, hair);

    // The weight rests on the leg behind.
    for (const Stride& leg : {Stride{1, {1.7 - sway, 11.3}, .25, 1, 1.7}, Stride{-1, {-1.8 - sway, 11.5}, 2.9, -1, 1.7}}) {
        // The feet are given with the sway taken off again, so they stay on the spot while the
        // body moves above them.
        stride(figure, her, leg, tights, boots);
        const auto& [hip, knee, ankle] = bones(her, leg);
        // The boot's shaft is laid over the lower half of the shin, along the joints of the leg
        // just drawn.
        const Line shaft{between(knee, ankle, .5), ankle};
        figure.add(matter::hide, strand(shaft, u * 1.08, u * .84), boots.body, drawn(rungs(shaft, u * .6, u * .5, 5), white, u * .1));
    }
    neck(figure, her.face, her.at(0, .04).y, u * .8);
    figure.add(matter::silk, her.covering({{-.6, .0, corner}, {0, .13}, {.6, .0, corner}, {1, .1}}, 1, 1.04), across(her.at(-1.3, 0), at(1.6, 6), shirt),
               all({drawn(curve({her.at(-1.2, .44), her.at(0, .5), her.at(1.2, .44)}), white, u * .42),
                    drawn(curve({her.at(-.6, 0), her.at(0, .14), her.at(.6, 0)}), white, u * .22)}));
    const auto hem = [&](double side) { return Node(her.neck() + Point{.35 + side * 2.35, 7.3} * u, true); };
    // The shorts go over the shirt, and the belt below covers their upper edge: they start at .82,
    // the belt runs along .84.
    figure.add(matter::silk, blob({Node(her.at(-1.04, .82), true), Node(her.at(1.04, .82), true), at(2.1, 5.6), hem(1), at(1, 7.5), at(.4, 6, true), at(-.4, 7.6), hem(-1),
                                   at(-1.5, 5.6)}),
               across(her.at(-1, .8), at(2, 8), shorts), [&](cairo_t* c) {
                   for (double y = 4.7; y < 7.4; y += .62)
                       for (const double side : {-1., 1.}) painted(leaf(at(.35 + side * 2.4, y), at(.35 + side * .8, y + .45), u * .19), 0x20100c)(c);
               });
    figure.add(matter::lacquer(2), wire({her.at(-.94, .84), her.at(0, .89), her.at(.94, .84)}, u * .7), 0x202838);
    figure.add(matter::forged(metal::gold, 3), oval(her.at(0, .88), u * .66, u * .5));
    cabochon(figure, her.at(0, .88), u * .4, u * .3, 0xe82838, metal::gold);

    // Takes the reach by value because it fills in the grasp and the sleeve itself.
    const auto arm = [&](Reach reach) {
        reach.grasp = how.lifted ? Grasp::closed : Grasp::none;
        reach.sleeve = .34, reach.cloth = shirt, reach.cuff = white;
        // The art:: is needed, as the parameter reach hides the function of that name.
        art::reach(figure, her, reach);
        const auto& [shoulder, elbow, wrist] = bones(her, reach);
        const double way = angleOf(elbow, wrist);
        if (how.lifted) {
            const Line bandage{between(elbow, wrist, .6), wrist};
            figure.add(matter::cloth, strand(bandage, u * .66, u * .6), 0xfff8ec, drawn(rungs(bandage, u * .7, u * .7, 4), {0x8090a8, .6}, 1.2));
        } else {
            // The glove points up when not turned, so an arm straight up (-pi / 2) needs 0.
            // remainder keeps the turn within half a circle: an arm to the left, pi, gives 3 pi /
            // 2 and becomes -pi / 2.
            boxingGlove(figure, polar(wrist, way, u * .6), u * .0235, std::remainder(way + pi / 2, 2 * pi), reach.side > 0 ? 0xe82028 : 0xf02428);
        }
    };
    const auto head = [&] {
        // Named so that it lives until the lambda ends: ears, face, hair and band all lean with
        // the head.
        const Leaning leaning(figure, her.face, her.tilt);
        ears(figure, her.face);
        face(figure, her.face);
        partedHair(figure, her.face, hair, .4);
        const auto band = [&](double x, double y) { return her.face.centre + Point{x, y} * u; };
        const Line way{band(-.98, -.62), band(0, -.98), band(.98, -.62)};
        figure.add(matter::cloth, wire(way, u * .28), 0xffb222, drawn(rungs(way, u * .36, u * .36, 8), 0x20100c, u * .08));
    };
    if (how.lifted) {
        head();
        pasted(figure, {150, 134}, at(0, -4.9), u * .046, [](Figure& belt) { championsBelt(belt, 0); });
        // The arms come last so that the fists close over the belt.
        for (const double side : {-1., 1.}) arm({.side = side, .hand = {side * 2.7, -3.1}});
        return;
    }
    arm({.side = 1, .hand = {1.5, -.5}});  // guards her chin
    // The head goes between the arms: it covers the guarding one, and the punching arm passes in
    // front of it.
    head();
    // punch slides the hand from the guard at 0 to full stretch at 1; at .5 it is at {-2.95,
    // -.15}.
    arm({.side = -1, .hand = between({-2, .2}, {-3.9, -.5}, how.punch)});
}

void boxerOnGuard(Figure& figure, double phase) { boxer(figure, {{72, 50}, 20.5, phase}); }
void boxerPunching(Figure& figure, double phase) { boxer(figure, {{80, 50}, 20.5, phase, pulse(phase, 2)}); }

}  // namespace art::slot_farvessa
