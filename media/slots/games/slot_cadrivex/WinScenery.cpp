// The scenery of the win celebrations: herds in front of a huge setting sun.
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Savanna.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_cadrivex {

// Builds the picture on its own layer from back to front and grades it before putting it on
// `under`. The sky's last two stops have the same colour, so its lower quarter is flat.
static void festiveScene(cairo_t* under) {
    constexpr Point sun{480, 296};
    constexpr double wide = 226;
    constexpr Colour night = 0x601a58;
    Layer scene(under, winStage);
    sky(scene, {{0, 0x30083c}, {.3, 0xa81834}, {.56, 0xff5820}, {.74, 0xffb448}, {1, 0xffb448}}, {sun, 0xff7030, .8},
        {.colour = 0x8c1838, .amount = .42, .stretch = 7, .lowest = 420, .seed = 14});
    painted(disc(sun, wide), down(sun.y - wide, sun.y + wide, {0xfff490, 0xffb02c, 0xff5418, 0xe02818}), [](cairo_t* c) {
        for (const double y : {372., 404., 430.}) painted(oval({480, y}, 300, (y - 350) * .11), {0xb01c28, .55})(c);
    })(scene);
    ridge(scene, {.y = 470, .height = 16, .width = 260, .crest = 0x9c2824, .foot = 0x4c0c1c, .fade = 60, .roughness = .1, .seed = 3});
    mist(scene, 400, 500, 0xff8038, .5);
    // A copy of `dusk`, changed only in what `acaciaTree` reads: trunk and leaf colours and the
    // place of the sun. With a haze of 0 the hill colour has no influence, so it can stay as it
    // is.
    TimeOfDay late = dusk;
    late.sunAt = sun;
    late.near = late.leafDark = night;
    late.leafLight = 0xf06848;
    SeededRandom random(20);
    acaciaTree(scene, random, {64, 512}, 420, late, 0);
    acaciaTree(scene, random, {902, 520}, 470, late, 0);
    for (const FarAnimal& guest : {FarAnimal{{84, 520}, 172}, {{262, 512}, 76}, {{842, 522}, 158, true}, {{652, 510}, 58, true}})
        elephantFar(guest, night, night, 0xff9a50)(scene);
    // Painted after the trees and elephants, whose feet lie between y 510 and 522, so that the
    // ground closes over them.
    ridge(scene, {.y = 522, .height = 8, .width = 300, .crest = night, .foot = 0x34103c, .roughness = 0, .seed = 8});
    // The wings are given for a half width of 1, then scaled about the origin and only then moved,
    // or the position would be scaled too. The line is drawn after scaling, so small and large
    // birds share the width of 2.6.
    for (const auto& [x, y, wing] : {std::tuple{352., 150., 17.}, {392., 128., 13.}, {330., 118., 11.}, {620., 170., 12.}})
        drawn(moved(scaled(together({curve("-1,-.4 -.4,-.5 0,0"), curve("0,0 .4,-.5 1,-.4")}), {0, 0}, wing, wing), {x, y}), night, 2.6)(scene);
    motes(scene, 60, {0, 260}, {960, 600}, {0xffc060, 0xff7030}, 5);
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

// A ray that is painted like a drum: zigzag within zigzag.
static void zigzagLight(cairo_t* c, int) {
    // Half of a twelfth of a circle. It belongs to the 12 in `wheelOf` below: twelve rays of 30
    // degrees meet edge to edge and their zigzags join up. Change both together.
    const double half = pi / 12;
    const auto at = [](double angle, double away) { return polar({0, 0}, angle, away); };
    // Each band is a chevron whose middle lies 11 farther out than its sides. The first one goes
    // from 26 to 31 at the sides and from 37 to 43 in the middle.
    for (const auto& [far, colour] : {std::pair{26., sunYellow}, {40., coral}, {54., sunYellow}})
        painted(facet({at(-half, far), at(0, far + 11), at(half, far), at(half, far + 5), at(0, far + 17), at(-half, far + 5)}),
                alpha(mix(colour, 0xfff0b0, .7), .26))(c);
}

static void brightFeather(cairo_t* c) {
    painted(leaf({-21, 3}, {21, -3}, 8, 2.4), along({-21, 0}, {21, 0}, {{0, coral}, {.5, sunYellow}, {.72, turquoise}, {1, 0x0c6c8c}}))(c);
    drawn(curve("-22,3.4 0,1.4 17,-2"), {0x5c1808, .8}, 1.6)(c);
}

static void lacedSkin(Figure& board, const Area& field) {
    board.add(matter::wood, drawn(plate(field.grown(14), 26), 0xa84420, 15));
    board.add(matter::forged(metal::copper, 3), drawn(plate(field.grown(21), 32), white, 5));
    board.add(matter::lacquer(3), plate(field.grown(4), 16), darkerAtEdges(field, 0x145c68));
    Line lacing;
    int number = 0;
    for (const Point outer : placesAlong(edgeOf(field.grown(5)), 17)) {
        // Clamping finds the nearest point 6 inside the field; odd places use it, even ones go the
        // other way by .9 of the same distance. On the left edge the cord so swings between 6
        // inside and about 15 outside. The field must be at least 12 wide and high, since
        // `std::clamp` needs its limits in order.
        const Point inwards{std::clamp(outer.x, field.x + 6, field.x + field.w - 6), std::clamp(outer.y, field.y + 6, field.y + field.h - 6)};
        lacing.push_back({number++ % 2 ? inwards : outer + (outer - inwards) * .9, corner});
    }
    board.add(matter::cloth, drawn(curve(lacing), 0xf8e0b0, 3.2));
    for (const Point at : edgeOf(field.grown(13))) drum(board, at, 17);
}

static void tallGrass(cairo_t* c) {
    SeededRandom random(6);
    for (int i = 0; i < 520; i++) {
        // Later blades stand in front: `near` rises towards 1, making them shorter and lighter.
        // Height also sinks to the right, almost to nothing at x 430. The divisor 440 must stay
        // above the largest x, as a negative base with the power .8 gives no number. `max` keeps
        // blades left of 0 at full height.
        const double near = i / 520., x = random.between(-20, 430), high = (100 - near * 30) * std::pow(1 - std::max(0., x) / 440, .8) * random.between(.6, 1.1);
        const double lean = random.between(-.25, .35) * high;
        painted(strand({{x, 92}, {x + lean * .3, 92 - high * .6}, {x + lean, 92 - high}}, 5, 1),
                along({x, 92}, {x, 92 - high}, {{0, 0x6c2408}, {.4, mix(0xd87c14, 0xffb028, near)}, {1, mix(0xffd060, 0xfff0a0, near)}}))(c);
    }
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(12, zigzagLight), .shower = tumbling(brightFeather), .board = boardOf(lacedSkin, 0x1c0610),
            .jackpotOrnament = {ornament::fan(19, ornament::plume({{0xffe0a0, 0xf08020, 0x7a2010}, {0xa0f0e0, 0x20a0a0, 0x084858}})), signs::notched},
            .ground = tallGrass};
}

}  // namespace art::slot_cadrivex
