// Young beasts that sit and look at the player.
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/critters.h"

namespace art::greeter {

namespace {

// Describes what sets one cub apart. The optional parts are skipped when left at their defaults:
// an empty tail or function adds nothing, and a collar with zero alpha means no collar.
struct Cub {
    BeastHead head;  // its size and place are those of all cubs
    Colour collar{0, 0};
    bool waves = false;
    std::vector<Mass::Bead> tail = {};
    std::function<void(Sculpture&)> holds = {};
    std::function<void(Mass&)> marks = {};  // on its head
};

// Builds the shared pose round the given head: tail, sitting body, held thing, arms, collar, head.
// It works on a copy of the head, whose joint, size and gaze are overwritten, so setting those in
// a Cub has no effect.
void cub(Figure& p, const Cub& of) {
    Sculpture s;
    BeastHead head = of.head;
    head.joint = Joint({0, -230, 26}, {.turn = .2, .nod = .02, .tilt = .07}), head.size = 88, head.gaze = {-.1, 0};
    // The paw pads take the colour of the inside of the ears.
    const Colour pad = head.within;
    if (!of.tail.empty()) s.mass(head.fur, 4).chain(of.tail, head.coat);
    sitting(s, {.coat = head.coat, .belly = head.mask, .foot = mix(head.coat, head.mask, .5), .pad = pad, .fur = head.fur});
    if (of.holds) of.holds(s);
    for (const double side : {-1., 1.}) {
        const bool up = of.waves && side > 0;
        // Resting paws sit at x = 52 on either side when something is held and 34 when not. Held
        // things are centred near y = -100 and are about 38 to 50 in half-width, so they fit
        // between the paws. With waves set, the paw on the positive side goes up instead.
        const Paw arm{.from = {side * 52, -158, 14}, .elbow = {side * 96, up ? -150. : -118., 40}, .to = up ? Vec{112, -196, 74} : Vec{side * (of.holds ? 52 : 34), -100, 98}, .width = 42, .coat = head.coat,
                      .foot = head.coat, .way = up ? Vec{.1, -1, .1} : Vec{-side, -.2, .3}};
        paw(s, {}, arm, head.fur);
        if (up) pads(s, {}, arm, pad);
    }
    if (of.collar.a > 0) {
        s.mass(finish::silk, 0).on(Joint({0, -156, 10}, {.nod = pi / 2 - .3})).ring({}, 66, 9, of.collar);
        s.mass(gilded, 0).ball({4, -134, 80}, 14, 0xffac14);
    }
    // Puts the mass back on the head's joint, so that marks can give its positions relative to the
    // head.
    Mass& skull = beastHead(s, head).on(head.joint);
    if (of.marks) of.marks(skull);
    put(p, s, .37);
}

const std::vector<Mass::Bead> curled{{{60, -26, -20}, 17}, {{128, -22, -10}, 17}, {{138, -84, 0}, 16}, {{112, -136, 0}, 12}};

constexpr BeastHead kitten{.muzzle = .16, .broad = .85, .cheeks = .3, .ears = Ears::pointed, .ear = .8, .eye = 1.5, .closed = -.1, .laugh = .6, .jaw = .04};

// Takes the head by value, so the shared kitten shape stays as it is and each cat gets its own
// coloured copy.
BeastHead dyed(BeastHead head, Colour coat, Colour mask, Colour nose, Colour iris, Colour within) {
    head.coat = coat, head.mask = mask, head.nose = nose, head.iris = iris, head.within = within;
    return head;
}

}  // namespace

void moonKit(Figure& p) {
    cub(p, {.head = {.coat = 0xf4f0ff, .mask = 0xffffff, .nose = 0xf07898, .iris = 0x7a4ae0, .muzzle = .18, .broad = .85, .cheeks = .25, .ears = Ears::tall, .ear = .85, .within = 0xff9ab8, .eye = 1.45,
                     .closed = -.1, .laugh = .6, .jaw = .04}, .collar = 0xe8304a, .holds = [](Sculpture& s) {
        s.mass(finish::leather, 3).on(Joint({0, -98, 110}, {.nod = -.2})).ball({}, {46, 36, 22}, 0xd88830).plate(star({0, 0}, 6, 26, 16), 20, 10, 3, 0xf0b050);
    }});
}

void bearCub(Figure& p) {
    cub(p, {.head = {.coat = 0xeef4ff, .mask = 0xffffff, .iris = 0x2a70d0, .muzzle = .3, .broad = 1.05, .cheeks = 0, .ears = Ears::round, .within = 0xffa8bc, .eye = 1.4, .closed = -.1, .laugh = .7, .jaw = .06},
            .collar = 0xe0243c, .holds = [](Sculpture& s) {
        gift(s, Joint({0, -99, 88}), {88, 70}, 0xe82c58, 0xffc830);
    }});
}

// Ears::none turns off the built-in ears, because marks models its own.
void monkey(Figure& p) {
    constexpr Colour coat = 0xa4581c, face = 0xffd8ac;
    cub(p, {.head = {.coat = coat, .mask = face, .nose = 0x7a4428, .iris = 0x5a3010, .muzzle = .2, .broad = 1.35, .cheeks = 0, .ears = Ears::none, .eye = 1.35, .closed = -.1, .laugh = .8, .jaw = .08},
            .tail = {{{60, -24, -20}, 12}, {{150, -20, -10}, 12}, {{190, -96, 0}, 11}, {{160, -180, 0}, 10}, {{196, -240, 0}, 9}, {{226, -214, 0}, 6}}, .holds = [](Sculpture& s) {
        goldCoin(s.mass(gilded, 1), Joint({0, -100, 104}, {.nod = -.15}), 50);
    }, .marks = [=](Mass& skull) {  // a face like a heart, and ears that stand out beside it
        // The inner ear reaches z = 13 and the outer 7, so the pale part stands 6 proud. The blend
        // drops from 8 to 3 between them to keep its edge clear.
        for (const double side : {-1., 1.})
            skull.dye({side * 32, -12, 70}, {42, 46, 50}, face, .16).blend(8).ball({side * 98, -12, -6}, {34, 36, 13}, coat).blend(3).ball({side * 99, -11, 5}, {21, 23, 8}, face);
        // Three tufts fan out from roots 10 apart to tips 26 apart.
        for (const double lean : {-.5, 0., .5}) skull.blend(4).limb({lean * 20, -78, 10}, 11, {lean * 52, -112, 14}, 2, coat);
    }});
}

void blackKitten(Figure& p) {
    cub(p, {.head = dyed(kitten, 0x4a3c78, 0x7a6ab0, 0xf08098, 0x3ae04a, 0xe070a0), .collar = 0xff7a14, .tail = curled});
}

void whiteKitten(Figure& p) {
    cub(p, {.head = dyed(kitten, 0xfff4f8, 0xffffff, 0xf0709a, 0x2a9ae0, 0xff8ab8), .collar = 0xf0388c, .waves = true, .tail = curled});
}

// Brings customers, and money.
void luckyCat(Figure& p) {
    BeastHead head = dyed(kitten, 0xfff6ee, 0xffffff, 0xf04a5a, 0x2a1810, 0xf04a4a);
    head.closed = 1, head.laugh = .9, head.jaw = .08;
    cub(p, {.head = head, .collar = 0xe0202c, .waves = true, .holds = [](Sculpture& s) {
        // The sign is one upright and two crossbars joined into a single shape. Blend goes to 0
        // first so its edges stay crisp, and it starts at depth 10, inside the coin's
        // half-thickness of 12, so it is rooted in the gold.
        s.mass(gilded, 2).on(Joint({-4, -92, 98}, {.nod = -.15})).ball({}, {38, 58, 12}, 0xffac14)
            .blend(0).plate(together({plate(-4, -34, 8, 66, 4), plate(-20, -22, 40, 8, 4), plate(-20, 2, 40, 8, 4)}), 10, 8, 2, 0xb8600c);
    }});
}

}  // namespace art::greeter
