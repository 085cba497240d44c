/*
 * Models a white tiger on a cushion out of solid masses and puts the finished sculpture into a
 * flat figure, which is then outlined. The phase moves the tail, one paw, the head, the eyes and
 * the mouth.
 */
#include "media/parts/BeastHead.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

void tiger(Figure& figure, double phase) {
    constexpr Colour snow = 0xf4f4ff, ink = 0x2c2444, silk = 0xe01c60;
    const auto stripes = [](double apart) {
        // The pattern gets the colour beneath and returns the new one. It keeps its own copy of
        // apart, since it is used after this function has returned. The inner sine bends the
        // stripes, and at most .9 of ink is mixed in.
        return [=](Vec at, Colour before) { return mix(before, ink, .9 * smooth(.45, .65, std::sin(at.x * apart + 1.4 * std::sin(at.y * .09)))); };
    };
    Sculpture tiger;
    tiger.mass(finish::silk, 6).ball({75, 118, -8}, {70, 15, 34}, silk).ball({12, 118, 4}, 9, silk).ball({138, 118, 4}, 9, silk)
        .dye({75, 118, 0}, {90, 2.4, 90}, 0xffc838, .1);
    tiger.mass(finish::fur, 4).chain({{{116, 96, -20}, 8}, {{140, 82, -16}, 8}, {{134 + 7 * swing(phase), 46, -12}, 7}}, snow)
        .pattern([](Vec at, Colour before) { return std::sin(at.y * .6) > .3 ? ink : before; });
    tiger.mass(finish::fur, 12).ball({98, 86, -14}, {38, 26, 26}, snow).ball({124, 100, -10}, {17, 16, 18}, snow).pattern(stripes(.42));
    for (const double x : {32., 96.}) {
        // Only the left paw lifts. Its elbow and end rise together while the shoulder stays in
        // place.
        const double lift = x < 50 ? 8 * pulse(phase, 2) : 0;
        paw(tiger, {}, {.from = {x + (x < 50 ? 12. : -6.), 96, 0}, .elbow = {x, 108 - lift, 12}, .to = {x - 2, 111 - lift, 26}, .width = 25,
                        .coat = snow, .foot = snow, .way = {0, .1, 1}});
    }
    const Joint neck({64, 58, 14}, {.turn = .26 - .45 * pulse(phase), .nod = .04, .tilt = .05});
    const double u = 44;
    Mass& fur = beastHead(tiger, {.joint = neck, .size = u, .coat = snow, .mask = white, .nose = 0xf07088, .iris = 0x28a8ff, .muzzle = .38,
                                  .broad = 1.16, .cheeks = .34, .ears = Ears::round, .ear = .82,
                                  .eye = 1.04, .closed = moment(phase, .5, .24), .stern = .3, .laugh = .5 + .5 * pulse(phase), .fangs = 1});
    // Measured from the neck joint, the stripes turn with the head. The absolute x makes both
    // halves alike. With u = 44, stripes appear only beyond 22 units to the side or above y -16.7,
    // so the middle of the face stays plain.
    fur.on(neck).pattern([u](Vec at, Colour before) {
        const double x = std::abs(at.x) / u, y = at.y / u;
        return at.z < .95 * u && (x > .5 || y < -.38) && std::sin(y * 14 + x * 5) > .42 ? mix(before, ink, .92) : before;
    });
    tiger.put(figure);
    figure.outline({0x201830, .95});
}

}  // namespace art::slot_pavrenole
