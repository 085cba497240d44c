#include "media/parts/Cheering.h"
#include "media/parts/Creatures.h"
#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

static const Tones jade = metalCurve(0x044830, 0x48d898, 0xf0fff8);
const Finish inJade{{0xf0fff4, 0x68e8b0, 0x149468}, jade, 0xfff4c8}, inGold{{0xfffac0, 0xffc428, 0xd06c08}, metal::gold, 0xe82020};

constexpr art::Finish polished{.gloss = .8, .focus = 26, .fuzz = .25, .flesh = .5, .relief = .5, .width = 2.4, .length = 12};

void phoenix(Figure& figure, double phase, const Finish& finish) {
    const auto [light, body, deep] = finish.hue;
    const double beat = .16 * pulse(phase, 2), sway = 6 * swing(phase, 2);
    Sculpture sculpture;
    Mass& quills = sculpture.mass(polished, 3);
    const auto plume = [&](const std::vector<Vec>& line) {
        std::vector<Mass::Bead> beads;
        for (std::size_t i = 0; i < line.size(); i++) beads.push_back({line[i], 8. - double(i)});
        quills.blend(3).chain(beads, deep);
        int number = 0;
        for (std::size_t i = 0; i + 1 < line.size(); i++)
            for (const double t : {.1, .43, .76})
                for (const double side : {-1., 1.}) {  // barbs in pairs, towards the eye
                    const Vec root = between(line[i], line[i + 1], t), way = line[i + 1] - line[i];
                    const double angle = std::atan2(way.y, way.x) + side * .62;
                    quills.blend(1).ball(root + Vec{std::cos(angle) * 16, std::sin(angle) * 16, 0}, {19, 7.4, 5}, number++ / 2 % 2 ? light : body, angle);
                }
        const Vec eye = line.back();
        sculpture.mass(polished, 0).ball(eye, {22, 20, 8}, mix(body, light, .4));
        sculpture.mass(art::finish::lacquer, 0).ball(eye + Vec{0, 0, 5}, {14, 12, 7}, finish.inlay).ball(eye + Vec{0, 0, 10}, {6, 5, 4}, deep * .7);
    };
    plume({{92, 250, -10}, {130, 300, -6}, {200, 302, -2}, {256, 250 + sway, 0}});
    plume({{88, 254, -6}, {116, 318, 0}, {190, 336, 6}, {266, 312 - sway, 8}});
    plume({{84, 250, -10}, {60, 300, -6}, {38, 306, -2}, {20, 272 + sway, 0}});
    const auto wing = [&](Vec shoulder, double side, double far, double angle) {
        fowlWing(sculpture, {}, {.shoulder = shoulder, .length = far, .side = side, .angle = angle, .spread = 1.3, .near = light, .middle = finish.inlay, .far = body});
    };
    wing({150, 204, -20}, 1, 128, 1.3 + beat);
    sculpture.mass(polished, 14).ball({120, 216, 0}, {42, 50, 36}, body, .6).chain({{{140, 196, 4}, 30}, {{162, 164, 8}, 21}, {{166, 132, 10}, 18}}, body).chain({{{104, 240, -4}, 26}, {{86, 262, -8}, 14}}, body).dye({136, 206, 34}, {26, 44, 24}, light, .6);
    wing({104, 210, 16}, -1, 150, 1.25 - beat);
    const Joint head({168, 114, 16}, {.turn = .62, .nod = -.1, .tilt = -.04});
    fowlHead(sculpture, {.joint = head, .size = 27, .plumage = mix(body, light, .3), .beak = 0xffb020, .length = 1, .deep = .34, .hook = .4, .open = .2 + .4 * pulse(phase, 2), .iris = 0xff5018, .eye = 1.2, .stern = .16, .plumes = polished});
    Mass& crest = sculpture.mass(art::finish::metal, 1).on(head);
    for (int i = 0; i < 3; i++) crest.limb({0, -22, 2. - i * 7}, 3.4, {0, -46. + i * 5, -6. - i * 15}, 2.4, finish.inlay).ball({0, -48. + i * 5, -7. - i * 15}, 6, finish.inlay);
    sculpture.put(figure);
}

static void smallPhoenix(Figure& figure, double phase, const Finish& finish) {
    zoomed(figure, {132, 190}, {74, 64}, .43, [&](Figure& bird) { phoenix(bird, phase, finish); });
}

static void treasureJunk(Figure& figure, double phase, const Finish& finish) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 104}, .07 * swing(phase, 2)); };
    for (const auto& [foot, size] : {std::pair{Point{116, 84}, .6}, {{34, 88}, .7}, {{72, 90}, 1.06}}) {
        const auto set = [&](const Shape& shape) { return laid(moved(scaled(shape, {0, 0}, size, size), foot)); };
        figure.add(matter::cast(finish.metal), set(wire("0,6 0,-80", 4)));
        figure.add(matter::enamel, set(blob("-18,-8 | -16,-40 -8,-68 | 18,-78 | 30,-46 32,-10 |")),
                   glazed(foot.y - 80 * size, foot.y + 20, finish.hue), [&](cairo_t* c) {
            for (double y = -20; y > -70; y -= 13) drawn(set(curve({{-20, y}, {34, y * 1.16}})), finish.hue.deep * .7, 1.9)(c);
        });
        figure.add(matter::enamel, set(facet("0,-82 -18,-76 0,-72")), finish.inlay);
    }
    figure.add(matter::lacquered, laid(blob("6,78 | 34,91 84,93 112,84 | 114,72 | 144,68 | 136,98 112,118 | 40,118 | 18,102")), glazed(70, 130, finish.hue),
               drawn(laid(curve("10,87 36,100 84,102 140,84")), finish.inlay, 5));
    for (double x = 30; x < 130; x += 22) figure.add(matter::pearl, cloudScroll({x, 120 + 2 * swing(phase, 2)}, 17), 0xa8e4ff);
}

static void tortoise(Figure& figure, double phase, const Finish& finish) {
    const auto [light, body, deep] = finish.hue;
    const double nod = 4 * pulse(phase, 2);
    Sculpture sculpture;
    Mass& legs = sculpture.mass(polished, 4);
    for (const auto& [x, z] : {std::pair{62., 26.}, {108., 26.}, {76., -20.}, {122., -20.}}) legs.limb({x, 92, z}, 12, {x - 4, 114, z}, 10, body).ball({x - 7, 119, z + 4}, {14, 8, 12}, body);
    legs.limb({126, 96, -6}, 7, {146, 88, -8}, 1.6, body).chain({{{62, 94, 10}, 15}, {{42, 86, 16}, 12}, {{34, 66 - nod, 18}, 11}}, body);
    const Joint shell({88, 90, 0}, {.turn = -.2, .nod = .16});
    sculpture.mass(art::finish::metal, 2).on(shell).ball({0, 4, 0}, {52, 8, 40}, finish.inlay);
    sculpture.mass(polished, 3).on(shell).ball({0, 0, 0}, {48, 42, 37}, body).hollow({0, 48, 0}, {80, 46, 80}, deep).pattern([light = light, deep = deep](Vec p, Colour before) {
        const double turn = std::atan2(p.x, p.z), high = -p.y / 42, cells = high > .76 ? 0 : 7, joint = std::abs(std::fmod(turn / pi * cells + 14.5, 1) - .5);
        return std::abs(high - .76) < .03 || (cells > 0 && joint > .46) ? deep * .7 : mix(before, light, std::clamp(.9 - joint * 2.4, 0., .6));
    });
    const Joint coin({88, 32 - nod, 0}, {.turn = .2 * swing(phase)});
    sculpture.mass(art::finish::metal, 1).on(coin).plate(disc({0, 0}, 17), 0, 7, 2.4, finish.inlay).hollow(plate(-5, -5, 10, 10), 9, -9, deep * .5);
    const Joint head({31, 52 - nod, 22}, {.turn = -.4, .tilt = .05});
    Mass& face = sculpture.mass(polished, 6).on(head).ball({0, 0, 0}, {21, 18, 20}, body);
    grin(sculpture, face, head, {.at = {0, 7}, .half = 12, .open = .5});
    eyes(sculpture, face, head, {.at = {9, -5, 12}, .radius = 8.4, .iris = 0x8c4810, .lid = body * .86, .open = .9, .lower = .68, .size = .76});
    sculpture.put(figure);
}

static void greatIngot(Figure& figure, double phase, const Finish& finish) {
    for (const double x : {42., 108., 75.}) figure.add(matter::pearl, cloudScroll({x, 112}, 30), 0xffd8d0);
    ingot(figure, {75, 66 - 4 * pulse(phase, 2)}, 68, finish.metal);
    figure.add(matter::enamel, batShape({75, 87 - 4 * pulse(phase, 2)}, 24), finish.inlay);
}

SymbolArt treasure(std::string_view code, const Finish& finish) {
    const auto draw = code == "A" ? smallPhoenix : code == "B" ? treasureJunk : code == "C" ? tortoise : greatIngot;
    return [draw, &finish](Figure& figure, double phase) {
        draw(figure, phase, finish);
        figure.outline(alpha(finish.hue.deep * .2, .95));
    };
}

}  // namespace art::slot_calomir
