// The game's tile in the lobby: a locket in the form of a heart, and the key that opens it.
#include "media/lobby/tiles/GameTile.h"

namespace art::slot_lissoma {

namespace {

// Centre of the locket's rim and enamel, and through its x the axis on which the scrolls are
// mirrored. The keyhole, the small heart and the pearls have numbers of their own and do not
// follow a change here.
const Point middle{78, 72};

// A heart as wide as it is high.
Shape wideHeart(Point at, double size) {
    const Line half{"0,-.28 .09,-.44 .28,-.50 .47,-.38 .50,-.14 .38,.12 .17,.36 0,.52"};
    Line right, left;
    for (Point point : half) {
        right.push_back(at + point * size);
        // Inserting at the front turns the left half round: the right half runs from the notch
        // down to the tip, and the left half then leads from the tip back up to the notch. Points
        // appended in the same order as on the right would make the outline cross itself.
        left.insert(left.begin(), at + Point{-point.x, point.y} * size);
    }
    return blob(joined({right, left}));
}

void chain(Figure& p) {
    for (double side : {-1., 1.}) {
        for (int i = 0; i < 9; i++) {
            // t goes from 0 to 1 over nine rings. On the right they start at (88, 14), pass (119,
            // 10.5) at the middle and end at (150, 32).
            double t = i / 8.;
            Point at{80 + side * (8 + 62 * t), 14 - 8 * std::sin(t * pi) + 18 * t * t};
            p.add(matter::cast(metal::roseGold), ring(at, 4.6, 2.2));
        }
    }
}

void key(Figure& p) {
    const Matter gold = matter::cast(metal::gold);
    // The key is laid out upright, and its parts are turned about one common point. A part added
    // without this turn would come loose from the rest.
    auto slanted = [](Shape shape) { return turned(shape, {124, 76}, .62); };
    Shape bow = together({ring({124, 34}, 15, 8.5), ring({112, 42}, 9, 4.4), ring({136, 42}, 9, 4.4)});
    Shape bits = together({plate(126, 96, 13, 5, 1.5), plate(126, 104, 17, 6, 1.5)});
    Shape collars = together({plate(118, 50, 12, 4.5, 2), plate(118.5, 88, 11, 4, 2)});
    p.add(gold, slanted(bow));
    p.add(gold, slanted(plate(120.5, 48, 7, 64, 3)));
    p.add(gold, slanted(bits));
    p.add(gold, slanted(collars));
    p.add(matter::gem, slanted(disc({124, 34}, 6)), around({122, 32}, 8, {0xffe0f4, 0xff5aa8, 0xa01060}));
}

void cutEnamel(cairo_t* c) {
    const Point origin{78, 76};
    for (int i = 0; i < 28; i++) {
        // 28 steps of pi/14 make a full circle, while a ray is pi/28 wide, so rays and gaps have
        // equal width.
        double a = i * pi / 14;
        painted(facet({origin, origin + dial(a, 80), origin + dial(a + pi / 28, 80)}), {0xffffff, .10})(c);
    }
}

void locket(Figure& p) {
    const Matter wire = matter::cast(metal::roseGold);
    p.add(wire, ring({78, 23}, 8, 4.4));
    p.add(matter::forged(metal::roseGold, 5), wideHeart(middle, 104));
    p.add(matter::enamel, wideHeart(middle, 86), around({66, 54}, 70, {0xffa0e0, 0xc83cc0, 0x7a1c9c, 0x3c0a5a}),
          cutEnamel);
    Shape scroll = strand("83,100 100,86 108,64 98,52 91,60 97,66", 3.6, 2), tip = leaf({96, 88}, {112, 82}, 3.4);
    for (const Shape& side : {together({scroll, tip}), mirrored(together({scroll, tip}), middle.x)}) p.add(wire, side);
    p.add(matter::forged(metal::roseGold, 3), wideHeart({78, 70}, 36));
    p.mark(together({disc({78, 66}, 4.2), facet("76,67 80,67 82,79 74,79")}), 0x2a0624);
}

void pearls(Figure& p) {
    for (Point at : Line{"42,42 34,58 38,76 114,42 122,58 118,76"})
        p.add(matter::gem, disc(at, 3.2), around(at + Point{-1, -1}, 4, {0xffffff, 0xffd8ea, 0xc88ab0}));
}

void tilePicture(Figure& p) {
    chain(p);
    // The key has to come before the locket, whose heart then covers whatever part of the key lies
    // behind it.
    key(p);
    locket(p);
    pearls(p);
    p.shine({56, 44}, 22, {0xffffff, .45});
}

}  // namespace

TileLook tile() {
    return {"slot_lissoma", "Heartlock Waltz", 0x6c1c8a, 0xff9ccf, metal::roseGold, tilePicture, typeface::romance, "心锁圆舞曲"};
}

}  // namespace art::slot_lissoma
