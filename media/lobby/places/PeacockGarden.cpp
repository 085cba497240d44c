#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Masonry.h"
#include "media/parts/Faces.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

namespace art {

namespace palace {

constexpr double terrace = 400;

Shape arch(Point foot, double half, double height) {
    return moved(scaled(blob("-1,0 | -1,-.6 | -.7,-.84 0,-1 | .7,-.84 1,-.6 | 1,0 |"), {0, 0}, half, height), foot);
}

// Marble under a ribbed dome: niches with lamplight behind them, and bands of gold.
void pavilion(Figure& p, double x, double half, double height) {
    const double top = terrace - height;
    const Area wall{x - half, top, 2 * half, height};
    p.add(matter::cast(metal::gold), strand({{x, top - half * 1.4}, {x, top - half * 2}}, half * .1 + 1.5, 1));
    for (const double bead : {1.56, 1.7}) p.add(matter::cast(metal::gold), disc({x, top - half * bead}, half * .07 + 1));
    p.add(matter::porcelain, moved(scaled(blob("-.62,0 | -.84,-.5 -.5,-1.06 0,-1.56 | .5,-1.06 .84,-.5 .62,0 |"), {0, 0}, half, half), {x, top}),
          down(top - half * 1.5, top, {0x9af4e4, 0x2cb0c4, 0x0c6a94}), [&](cairo_t* c) {
              for (int rib = -3; rib <= 3; ++rib)
                  drawn(curve({{x, top - half * 1.54}, {x + rib * half * .27, top - half * .5}, {x + rib * half * .2, top}}),
                        {0x06486a, .5}, half * .02 + .5)(c);
          });
    p.add(matter::paper, plate(wall), along({x - half, 0}, {x + half, 0}, {0xfff0dc, 0xe4dce8, 0x8498c8}), plaster(wall, half * .3 + 3, int(x)));
    const int across = std::max(1, int(half / 13));
    const double pitch = 2 * half / across, wide = std::min(pitch * .36, 9.);
    for (double foot = terrace - 8; foot - 40 > top; foot -= 46)
        for (int i = 0; i < across; ++i) {
            const Point at{x - half + (i + .5) * pitch, foot};
            p.add(matter::lacquer(1.4), arch(at, wide + 2.6, 37), 0xf4ecf4);
            p.mark(painted(arch(at, wide, 33), down(foot - 33, foot, {0x5a2c4a, 0xe88a3a, 0xffe08a}), [&](cairo_t* c) {
                painted(arch(at + Point{-wide * .5, 0}, wide, 33), {0xfff0b0, .35})(c);
                drawn(curve({at, at - Point{0, 33}}), {0x5a2c3a, .7}, .9)(c);
            }));
        }
    for (double band = top; band < terrace; band += 46) p.add(matter::lacquer(1.2), plate(x - half - 2, band + 3, 2 * half + 4, 4), 0xf8f0f4);
    p.add(matter::forged(metal::gold, 1.4), plate(x - half - 3, top - 2, 2 * half + 6, 5));
}

// His wheel, as wide as the picture: rows of eyes that grow outwards.
void wheel(Layer& picture, Point hub) {
    Figure p(picture, {-40, 100, 1040, 600});
    for (const auto& [reach, count, eye] : {std::tuple{456., 25, 30.}, {392., 23, 27.}, {330., 21, 24.}, {270., 17, 21.}})
        for (int i = 0; i < count; ++i) {
            const double way = (i / (count - 1.) * 2 - 1) * 1.66;
            if (reach > 300 || std::abs(way) > .8) motif::eyedFeather(p, hub, way, reach * (1 - .035 * (i % 2)), eye);  // the form hides the others
        }
    p.outline({0x04203c, .7}, 1);
    innerShadow(p.canvas, {0xfff0a0, .8}, {-2, 3}, 2);
    place(picture, p.canvas, 9);
}

// Neck and head, near us; he looks at the form.
void proudHead(cairo_t* picture) {
    constexpr Hue neck{0x8af0ff, 0x1460e0, 0x100c7a};
    Figure p(picture, Area{-40, 230, 340, 620});
    const Point head{142, 350};
    for (int i = -3; i <= 3; ++i) {
        const Point tip = head + Point{-10 + i * 17., -86 + std::abs(i) * 7.};
        p.mark(drawn(curve({head + Point{-6 + i * 2., -26}, tip}), 0x1c90b8, 3));
        p.add(matter::silk, leaf(tip + Point{0, 12}, tip - Point{0, 14}, 9), i % 2 ? 0x28f0d8 : 0x2a9af0);
    }
    Clay(p).mass(strand("160,860 130,720 96,610 152,530 150,460 116,404 140,356", 190, 70), .9).mass(oval(head, 45, 37, .1), .9).finish(matter::feather,
            all({filled(across({40, 0}, {220, 0}, neck)), plumage({0, 300}, {260, 840}, 20, 17, [&](Point at) {
        return mix(mix(0x5ad8ff, 0x1464e8, smooth(70, 150, at.x)), mix(0x140c80, 0x0c8a6a, .3), smooth(130, 230, at.x) * .8 + smooth(560, 700, at.y) * .3);
    }), dab(head, 44, 34, neck.body)}));
    for (const double y : {-15., 13.}) p.mark(strand({head + Point{-20, y * 1.1}, head + Point{6, y * 1.4}, head + Point{30, y * .6}}, 12, 4), 0xfffbf4);
    p.add(matter::horn, blob({{head + Point{34, -14}, corner}, head + Point{58, -10}, {head + Point{82, 12}, corner}, head + Point{56, 8}, {head + Point{34,
            10}, corner}}),
          along(head + Point{34, -10}, head + Point{80, 10}, {0xfff4d0, 0xffb840, 0x8a4a14}));
    p.add(matter::horn, blob({{head + Point{34, 10}, corner}, head + Point{54, 10}, {head + Point{70, 20}, corner}, {head + Point{30, 22}, corner}}), 0xc87a24);
    merryEye(p, {.at = head + Point{10, -2}, .size = 14, .iris = 0xb8580c, .lid = neck.body, .gaze = {.2, 0}, .hooded = .3, .lean = -.2});
    p.outline({0x04143c, .9}, 1.2);
    standInLight(p.canvas, 1, {0xfff0a0, .8}, {0x0a0c48, .5});
    place(picture, p.canvas, 8);
}

}  // namespace palace

void peacockGarden(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x0c3c98}, {.26, 0x1c80d0}, {.5, 0x6ad8e8}, {.66, 0xfff0c0}, {1, 0x0c6a8a}}, {{860, 300}, 0xffe8c0, .5},
        {.colour = 0xa8d8f0, .amount = .2, .stretch = 5, .lowest = 320, .seed = 14});
    Figure far(picture, {0, 0, 960, 640});
    for (const auto& [x, half, height] : {std::tuple{836., 20., 84.}, {908., 38., 120.}}) palace::pavilion(far, x, half, height);
    far.canvas.put(picture);
    painted(plate(0, palace::terrace - 14, 960, 254), down(palace::terrace - 14, 640, {{0, {0x8cc8c0, 0}}, {.2, 0x2c9a8a}, {1, 0x06384c}}))(picture);
    mist(picture, 330, 440, 0xd0f0e8, .9);
    palace::wheel(picture, {480, 620});
    placed(painted(disc({0, 0}, 1), around({0, 0}, 1, {{0, 0x063448}, {.6, 0x063448}, {1, {0x063c40, 0}}})), {480, 640}, 230, 200)(picture);  // its hub
    motes(picture, 50, {0, 100}, {960, 600}, {0xfff0a8, 0xb0ffe0}, 3.4);
    settle(picture, scene, 0x05264a);
    placed(palace::proudHead, {0, scene == Scene::loading ? -128. : 0.})(picture);  // above the board that waits
}

}  // namespace art
