// The lord of the castle in blue lacquer, his war fan raised and a hand on his sword.
#include "media/parts/Strides.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

// Rows of lacquered scales, laced with gold.
static void lames(Figure& figure, const std::function<Point(double x, double y)>& at, double from, double to, double wide, double flare, double u) {
    constexpr int rows = 4;
    for (int row = rows - 1; row >= 0; row--) {
        const double top = lerp(from, to, double(row) / rows), low = lerp(from, to, (row + 1.2) / rows), out = wide + flare * (row + 1) / rows;
        const auto corner = [&](double x, double y) { return Node(at(x, y), true); };
        figure.add(matter::lacquer(u * .1), facet({corner(-out + flare / rows, top), corner(out - flare / rows, top), corner(out, low), corner(-out, low)}),
                   down(at(0, top).y, at(0, low).y, {0x5c90ff, 0x1c3ca8}),
                   all({drawn(curve({at(-out, low - .03 * (to - from)), at(out, low - .03 * (to - from))}), 0xffd860, u * .16),
                        drawn(together({curve({at(-out * .6, top), at(-out * .6, low)}), curve({at(0, top), at(0, low)}), curve({at(out * .6, top), at(out * .6, low)})}),
                              {0x0c1c60, .5}, u * .07)}));
    }
}

static void warFan(Figure& figure, Point grip, double u) {
    const Point tip = grip + Point{.3, -2.9} * u;
    figure.add(matter::wood, wire({grip + Point{-.1, .8} * u, tip}, u * .26), 0x28181c);
    const auto fan = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, u / 26, u / 26), {0, 0}, .12), tip); };
    figure.add(matter::forged(metal::gold, u * .1), fan(blob("0,30 | -14,24 -34,26 -38,6 | -28,0 -38,-10 -30,-32 -6,-34 | 0,-28 6,-34 30,-32 38,-10 28,0 | 38,6 34,26 14,24 |")));
    figure.add(matter::enamel, fan(disc({0, -4}, 20)), 0xd01c18);
    figure.add(matter::cast(metal::gold), fan(crest({0, -4}, 15)));
}

void armouredLord(Figure& figure, Point middle, double u) {
    constexpr Hue silk{0xfff4e0, 0xe8d0a8, 0x907050}, trousers{0x6868a0, 0x2c2c58, 0x101028}, boots{0x6c5048, 0x34201c, 0x140c0c};
    const Actor him{.face = {.centre = middle, .size = u, .skin = 0xf4b888, .iris = 0x583018, .lashes = 0x181020, .eyeSize = .9, .smile = 1, .man = true,
                             .skull = Skull::square, .nose = Nose::broad, .eyes = EyeCut::narrow, .jaw = 1.08, .chin = .1, .mood = Mood::laughing, .turn = .3,
                             .wry = .5},
                    .hips = {0, 4.2}, .build = 1.22};
    const auto at = [&](double x, double y) { return him.neck() + Point{x, y} * u; };
    const Reach fan{.side = -1, .hand = {-2.3, -1.5}, .grasp = Grasp::closed, .sleeve = .8, .flare = 1.3, .cloth = silk, .cuff = 0xffd050},
        hilt{.side = 1, .hand = {1.9, 3.5}, .grasp = Grasp::closed, .sleeve = .8, .flare = 1.3, .cloth = silk, .cuff = 0xffd050};
    warFan(figure, gripOf(him, fan), u);
    reach(figure, him, fan);
    for (const double side : {-1., 1.}) stride(figure, him, {side, {side * 1.5, 11.9}, side < 0 ? 2.7 : .4, 0, 2.1}, trousers, boots);
    neck(figure, him.face, him.at(0, .1).y, u);
    figure.add(matter::silk, him.covering(toTheThroat, 1), silk.body);
    // Breast, and the skirt of four plates.
    const auto breast = [&](double x, double y) { return him.at(x, y); };
    for (const double side : {-.5, .5}) lames(figure, [&](double x, double y) { return at(side * 2.2 + x, y); }, 4, 7, .95, .35, u);
    figure.add(matter::lacquered, him.covering({{-.7, .12, corner}, {0, .2}, {.7, .12, corner}, {.84, .22}}, .9, .98), 0x2448b8);
    lames(figure, breast, .3, .84, .86, 0, u);
    figure.add(matter::silk, wire({him.at(-1, .88), him.at(0, .93), him.at(1, .88)}, u * .5), 0xe02818);
    // The sword's hilt stands out before his hand, the sheath behind.
    const Point grip = gripOf(him, hilt);
    figure.add(matter::lacquered, strand({grip, grip + Point{1.9, 1.8} * u}, u * .36, u * .28), 0x7c1020);
    figure.add(matter::cloth, wire({grip, grip + Point{-1.1, -1} * u}, u * .32), 0x201828, drawn(rungs({grip, grip + Point{-1.1, -1} * u}, u * .4, u * .4, 5), 0xffe0a0, u * .08));
    reach(figure, him, hilt);
    for (const double side : {-1., 1.}) {
        const Point top = him.shoulder(side);
        lames(figure, [&](double x, double y) { return top + Point{side * (.12 + .12 * y) + x, y - .5} * u; }, 0, 2, .72, .14, u);
    }
    crescentHelmet(figure, middle - Point{0, .78 * u}, u / 22.5, {0x6898ff, 0x2448c0, 0x101c68}, 0xffd860, [&] {
        face(figure, him.face);
        for (const double side : {-1., 1.})
            figure.add(matter::fur, strand({onHead(him.face, side * .04, .56), onHead(him.face, side * .42, .56), onHead(him.face, side * .8, .84)}, u * .24, u * .05), 0x181020);
        figure.add(matter::fur, strand({onHead(him.face, 0, 1.3), onHead(him.face, .04, 1.8)}, u * .36, u * .06), 0x181020);
    });
}

}  // namespace art::slot_balvessor
