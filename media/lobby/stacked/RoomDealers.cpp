/*
 * Draws one of a fixed team of dealers, in a waistcoat of the given hue. Each entry of the team
 * joins a face, hair, a lean of the head and a function for the hands; the clothes are shared. The
 * entry is copied, its face adjusted, and the figure painted from back to front: hair behind,
 * clothes, face, front hair, and the hands last, so that cards and chips lie over the waistcoat.
 * Positions are measured from the middle of the face.
 */
#include "media/lobby/stacked/RoomDealers.h"

#include "media/parts/Actor.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Sleeves.h"
#include "media/tables/Cards.h"
#include "media/tables/Chips.h"

namespace art {

namespace crew {

constexpr Point middle{65, 42};  // where their faces are
constexpr double headSize = 21;

const Tones linen{0xffffff, 0xf0eef8, 0xb8b4d0};

Point at(double x, double y) { return middle + Point{x, y}; }

void clothes(Figure& p, const Face& face, const Hue& waistcoat) {
    const double broad = face.man ? 1.1 : 1;
    // Shapes are given for one side, around the middle of the face; `side` mirrors them before
    // they are moved into place. Men's clothes are a tenth broader, so a shoulder at 40 comes to
    // lie at 44.
    const auto worn = [&](double side, const Shape& shape) { return moved(scaled(shape, {0, 0}, side * broad, 1), middle); };
    neck(p, face, middle.y + 35, face.man ? 21 : 16);
    p.add(matter::cloth, worn(1, blob("-11,33 | 0,42 | 11,33 | 32,41 40,54 36,92 | -36,92 | -40,54 -32,41")), down(76, 134, linen));
    for (const double side : {-1., 1.}) {
        p.add(matter::silk, worn(side, blob("16,36 | 31,41 | 32,66 30,92 | 0,92 | 0,64 |")),
              down(70, 140, {{0, mix(waistcoat.body, waistcoat.deep, .45)}, {1, waistcoat.deep * .7}}),
              drawn(worn(side, curve("16,36 0,65")), alpha(waistcoat.light, .9), 2));
        p.add(matter::paper, moved(facet({{side * 10, 29}, {side * 15, 38}, {side * 7, 46}, {0, 39}}), middle));
    }
    bow(p, at(0, 42), 9, waistcoat.body);
}

void sleeve(Figure& p, const Face& face, double side) {
    // The shading runs over the same heights as the shirt's, from 76 to 134, so sleeve and shirt
    // look like one piece of linen.
    p.add(matter::cloth, limb(alongArm({at(side * (face.man ? 38 : 33), 52), at(side * 50, 84), at(side * 28, 76)}, 2), 20, 14), down(76, 134, linen));
}

void fanOfCards(Figure& p, const Face& face) {
    p.stamp([](cairo_t* c) {
        // The cards go from left to right, each over the one before. The middle card is the ace of
        // spades and the highest, at 59; its neighbours are kings of hearts at 60.6, and the outer
        // ones kings of spades at 62.2.
        for (int i = -2; i <= 2; i++) card(c, at(i * 6.4, 59 + std::abs(i) * 1.6), 17, {i == 0 ? ace : king, i % 2 ? Suit::heart : Suit::spade}, i * .2);
    });
    for (const double side : {-1., 1.}) {
        sleeve(p, face, side);
        p.add(matter::skin, fist({at(side * 23, 75), side > 0 ? pi + .35 : -.35, 19, face.skin, side}));
    }
}

void nextCard(Figure& p, const Face& face) {
    sleeve(p, face, -1);
    p.stamp([](cairo_t* c) {
        // The pack is drawn from its lowest card upwards, so the loop counts down and the card at
        // i = 0 ends on top. The left sleeve lies under the pack and the fist over it, which makes
        // the hand seem to hold it.
        for (int i = 4; i >= 0; i--) cardBack(c, at(-12 - i * .7, 67 + i * 1.5), 21, hue::red, -.2);
    });
    p.add(matter::skin, fist({at(-28, 77), -.3, 18, face.skin, -1}));
    p.stamp([](cairo_t* c) { card(c, at(33, 31), 23, {ace, Suit::heart}, .2); });
    holdingArm(p, at(face.man ? 40 : 35, 55), at(45, 82), at(33, 49), 17, face.skin, down(76, 134, linen));
}

void stacksOfChips(Figure& p, const Face& face) {
    for (const double side : {-1., 1.}) sleeve(p, face, side);
    p.stamp([](cairo_t* c) {
        chipStack(c, at(-12, 76), 11, "", ChipColour::blue, 5);
        chipStack(c, at(12, 76), 11, "", ChipColour::red, 7);
    });
    for (const double side : {-1., 1.}) p.add(matter::skin, fist({at(side * 32, 77), side > 0 ? pi + .2 : -.2, 18, face.skin, side}));
}

// The order of the members matters twice: the team's entries fill them by position, and roomDealer
// unpacks them by position too.
struct Dealer {
    Face face;
    Hair hair;
    double lean;  // of the head, to one side
    void (*hands)(Figure&, const Face&);
};

// The faces share `middle` and `headSize`, on which clothes and hands rely. The first entry also
// appears in the lens that liveLens draws. A new entry changes who comes after the last dealer.
const Dealer team[] = {
    {{.centre = middle, .size = headSize, .skin = 0xffd0ac, .iris = 0x4a9a5c, .lidColour = 0x58a078, .smile = .75, .skull = Skull::heart,
      .nose = Nose::straight, .turn = .28},
     {hairHue::auburn, Haircut::waves, -.4}, -.08, fanOfCards},
    {{.centre = middle, .size = headSize, .skin = 0xf0b88c, .iris = 0x6a4020, .smile = .6, .man = true, .skull = Skull::square,
      .nose = Nose::hooked, .mood = Mood::sly, .turn = .34, .wry = .6},
     {hairHue::black, Haircut::cropped, -.3}, .05, nextCard},
    {{.centre = middle, .size = headSize, .skin = 0xffd8b8, .iris = 0x5a3418, .lidColour = 0xc04868, .smile = .7, .skull = Skull::slender,
      .eyes = EyeCut::almond, .slant = .05, .mood = Mood::sly, .turn = -.34, .wing = 1.5}, {hairHue::black, Haircut::bun, .2}, .09, stacksOfChips},
    {{.centre = middle, .size = headSize, .skin = 0xffcca4, .iris = 0x3a8ad8, .lidColour = 0x4888d0, .smile = .9, .skull = Skull::round,
      .nose = Nose::snub, .eyes = EyeCut::round, .jaw = 1.05, .mood = Mood::laughing, .turn = .3},
     {hairHue::blonde, Haircut::bob, -.5}, .08, nextCard},
    {{.centre = middle, .size = headSize, .skin = 0xb87448, .lips = 0xb8324c, .iris = 0x4a2814, .lidColour = 0xe0a030, .smile = .55,
      .skull = Skull::round, .nose = Nose::broad, .turn = -.3}, {hairHue::black, Haircut::waves, .4}, .07, fanOfCards},
    {{.centre = middle, .size = headSize, .skin = 0xffccaa, .iris = 0x4878a8, .smile = .8, .man = true, .skull = Skull::slender,
      .eyes = EyeCut::drooping, .jaw = .92, .turn = -.3, .wry = .5},
     {hairHue::brown, Haircut::cropped, .3}, -.07, stacksOfChips},
    {{.centre = middle, .size = headSize, .skin = 0xe8a878, .iris = 0x7a5020, .lidColour = 0x9060c0, .smile = .5, .skull = Skull::square,
      .nose = Nose::hooked, .eyes = EyeCut::narrow, .chin = .04, .mood = Mood::sly, .turn = .32},
     {hairHue::brown, Haircut::bun, -.3}, -.06, nextCard},
};

}  // namespace crew

void roomDealer(cairo_t* c, int which, const Hue& waistcoat) {
    using namespace crew;
    // This is a copy, so the changes below leave the team as it is. The remainder keeps the index
    // inside the array: with seven dealers, 7 gives the first again and 9 the third.
    auto [face, hair, lean, hands] = team[std::size_t(which) % std::size(team)];
    face.eyeSize = .7;
    face.lashes = hair.hue.body;
    face.chin += .14;
    Figure p(c, Area{0, -24, dealerField.w, dealerField.h + 24});  // room for hair that is pinned up
    {
        const Leaning head(p, face, lean);
        hairBehind(p, face, hair);
    }
    clothes(p, face, waistcoat);
    {
        const Leaning head(p, face, lean);
        // The namespace is needed because the local `face` hides the function of that name.
        art::face(p, face);
        hairBefore(p, face, hair);
        if (face.man) moustache(p, face, hair.hue);
        else
            for (const double side : {-1., 1.}) pearl(p, at(side * 20, 15), 2);
    }
    hands(p, face);
    p.outline({0x1c0c14, .85}, .7);
    place(c, p.canvas);
}

}  // namespace art
