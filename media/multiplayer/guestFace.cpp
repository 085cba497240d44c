// The portraits on the players' plates: men and women in turn.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/parts/Beards.h"
#include "media/parts/Plants.h"
#include "media/tables/TablePerson.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace art {

namespace {

using Worn = void (*)(Figure&, const TablePerson&);  // draws something on head or face: a hat, a beard, spectacles

// Offsets are taken from the face, with negative y towards the crown, as in the cap's -1.74, and
// positive y towards the chin, as in the goatee's 1.6. The art:: prefix is needed because this
// function hides the outer one of the same name in ordinary lookup.
LinePoint onHead(const TablePerson& who, double x, double y, bool sharp = false) { return {art::onHead(who.face, x, y), sharp}; }

void peakedCap(Figure& f, const TablePerson& who) {
    const auto at = [&](double x, double y, bool sharp = false) { return onHead(who, x, y, sharp); };
    // The dome goes first because the peak has to cover its lower edge: in the middle the dome
    // ends at -.9, while the peak begins at -1. The two sharp points keep the corners at the
    // temples from being rounded.
    f.add(matter::cloth, blob({at(-1.16, -.5, true), at(-1.1, -1.2), at(0, -1.74), at(1.1, -1.2), at(1.16, -.5, true), at(0, -.9)}),
          glazed(who.at(0, -1.8).y, who.at(0, -.4).y, who.coat));
    f.add(matter::cloth, blob({at(-1.14, -.66, true), at(0, -1), at(1.14, -.66, true), at(.7, -.44), at(0, -.4), at(-.7, -.44)}), who.coat.deep);
    // The button is centred on the top point of the dome, so it must be added after the dome to
    // stay visible.
    f.add(matter::cloth, disc(at(0, -1.74), 1.8), who.coat.light);
}

void songkok(Figure& f, const TablePerson& who) {
    const auto at = [&](double x, double y, bool sharp = false) { return onHead(who, x, y, sharp); };
    // The lower edge rises from -.5 at the sides to -.76 in the middle, so the rim bows upwards
    // over the forehead. The colours are fixed here, while the other headwear takes the colour of
    // the coat.
    f.add(matter::cloth, blob({at(-1.1, -.5, true), at(-1, -1.34), at(0, -1.6), at(1, -1.34), at(1.1, -.5, true), at(0, -.76)}),
          down(who.at(0, -1.6).y, who.at(0, -.5).y, {0x6a6490, 0x28223c}));
}

void headscarf(Figure& f, const TablePerson& who) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(who.at(x, y), sharp); };
    // The opening is placed with onHead, but the cloth around it with who.at, so the two outlines
    // are positioned separately.
    const Shape opening = oval(onHead(who, 0, .14), who.face.size * .92, who.face.size * 1.16);
    f.add(matter::silk, {[=](cairo_t* c) {
              // Both outlines go into one path. Under the even-odd rule the area inside both
              // counts twice and stays unpainted, which leaves the face visible. The default rule
              // would make the hole depend on the direction in which the outlines run.
              cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
              blob({at(0, -1.66), at(.9, -1.3), at(1.3, -.3), at(1.26, .8), at(1.6, 1.9, true), at(-1.6, 1.9, true), at(-1.26, .8),
                    at(-1.3, -.3), at(-.9, -1.3)})(c);
              opening(c);
          }}, glazed(who.at(0, -1.7).y, who.at(0, 2).y, who.coat), drawn(curve({at(-1.1, .9), at(-.1, 1.5), at(1.2, 1)}), alpha(who.coat.deep, .5), 1.4));
}

void goatee(Figure& f, const TablePerson& who) {
    // The moustache is part of the goatee, so a guest with a goatee must not list the moustache as
    // well.
    moustache(f, who);
    f.add(matter::fur, blob({onHead(who, -.32, 1.02), onHead(who, 0, .98), onHead(who, .32, 1.02), onHead(who, .06, 1.6, true)}), who.hair.hue.body);
}

void spectacles(Figure& f, const TablePerson& who) {
    const double size = who.face.size;
    f.mark(together({ring(onHead(who, -.46, .06), size * .43, size * .36), ring(onHead(who, .46, .06), size * .43, size * .36),
                     wire({onHead(who, -.08, 0), onHead(who, .08, 0)}, 1.2)}), 0x3c1c20);
}

// Gives laughLines, which takes only a face, the signature of Worn, so that age can stand in a
// guest's list like a hat.
void aged(Figure& f, const TablePerson& who) { laughLines(f, who.face); }

void pearls(Figure& f, const TablePerson& who) { earrings(f, who, 0xffffff); }

void flower(Figure& f, const TablePerson& who) { blossom(f, onHead(who, .82, -.86), 8.4, 0xfff4f8, 5, .4); }


// The table below fills these fields by position, so a change in their order must be made in every
// row too.
struct Guest {
    Colour ground, skin, iris;
    bool man;
    // Negative and positive values turn the head to opposite sides. The body leans the same way by
    // .3 of this value: .28 gives a lean of .084.
    double turn;  // how far the head is turned
    Mood mood;
    Skull skull;
    Nose nose;
    EyeCut eyes;
    double smile;
    // The body tone of the hair's hue also colours the lashes and the goatee.
    Hair hair;
    Hue shirt;
    // Drawn in this order, so a later item lies over an earlier one. The list may be empty.
    std::vector<Worn> worn;
};

// A guest's place here decides the portrait's number, counted from 1: odd numbers are men, even
// numbers women. A row inserted in the middle would give every later guest another number.
const Guest guests[] = {
    {0x3a9ae8, 0xffcfa6, 0x6a4024, true, .28, Mood::plain, Skull::slender, Nose::hooked, EyeCut::almond, .75,
     {hairHue::black, Haircut::cropped}, hue::steel, {goatee}},
    {0xe85a9a, 0xffd8b8, 0x8a5a30, false, -.28, Mood::plain, Skull::heart, Nose::straight, EyeCut::round, .8,
     {hairHue::brown, Haircut::bob}, hue::violet, {pearls}},
    {0xd84a3a, 0xffd2a4, 0x4a3018, true, -.26, Mood::laughing, Skull::round, Nose::broad, EyeCut::narrow, 1,
     {hairHue::black, Haircut::cropped, .3}, hue::green, {moustache, peakedCap}},
    {0x20b0c0, 0xc88858, 0x4a2814, false, -.24, Mood::plain, Skull::round, Nose::broad, EyeCut::almond, .55,
     {hairHue::black, Haircut::waves, .4}, hue::amber, {pearls, flower}},
    {0xf0a030, 0xe0a468, 0x3a2010, true, .26, Mood::plain, Skull::square, Nose::straight, EyeCut::round, .7,
     {hairHue::black, Haircut::cropped, .5}, hue::red, {}},
    {0x90b838, 0xf6c8a0, 0x4a2c18, false, -.26, Mood::sly, Skull::slender, Nose::snub, EyeCut::narrow, .5,
     {hairHue::black, Haircut::bun, .2}, hue::pink, {pearls}},
    {0x2ab07a, 0xd09860, 0x3a2010, true, .28, Mood::plain, Skull::round, Nose::snub, EyeCut::drooping, .8,
     {hairHue::black, Haircut::cropped}, hue::blue, {goatee, songkok}},
    {0xf06a50, 0xffe0c4, 0x3a2418, false, .24, Mood::plain, Skull::round, Nose::snub, EyeCut::narrow, .5,
     {hairHue::black, Haircut::bob, 0}, hue::teal, {spectacles}},
    {0xb060d8, 0xb87c50, 0x3a2010, true, -.22, Mood::plain, Skull::slender, Nose::broad, EyeCut::drooping, .7,
     {hairHue::black, Haircut::cropped, -.5}, hue::amber, {moustache, spectacles}},
    {0x3ac0e8, 0xd89c6c, 0x4a2c18, false, .26, Mood::plain, Skull::square, Nose::hooked, EyeCut::drooping, .75,
     {hairHue::silver, Haircut::bob, .2}, hue::amber, {aged, pearls}},
    {0x8a6ae8, 0xe8b488, 0x4a6a8a, true, .28, Mood::plain, Skull::square, Nose::hooked, EyeCut::drooping, .8,
     {hairHue::silver, Haircut::cropped, .3}, hue::steel, {aged, goatee}},
    {0xffc040, 0xe8ac80, 0x4a2c18, false, -.2, Mood::plain, Skull::heart, Nose::straight, EyeCut::almond, .75,
     {hairHue::black, Haircut::bob}, hue::violet, {headscarf}}};
// The gallery asks for the numbers from 1 to faces. With fewer rows, the modulo in guestFace would
// silently repeat guests.
static_assert(std::size(guests) == multiplayer::faces);

}  // namespace

void guestFace(cairo_t* c, int number, const Tones& rim) {
    // Numbers count from 1: with twelve guests, 1 takes index 0, 12 takes index 11, and 13 starts
    // again at index 0.
    const Guest& one = guests[std::size_t(number - 1) % std::size(guests)];
    Figure guest(c, Size{64, 64});
    guest.contact = {1, .4, {.4, .9}};
    // The shading runs from 2 to 62, which is exactly the height of a disc with centre 32 and
    // radius 30.
    guest.mark(disc({32, 32}, 30), down(2, 62, {{0, mix(one.ground, white, .45)}, {1, one.ground * .8}}));
    tablePerson(guest, {.face = {.centre = {32, 34}, .size = 17.5, .skin = one.skin, .iris = one.iris, .lashes = one.hair.hue.body, .eyeSize = .7, .smile = one.smile,
                                 .man = one.man, .skull = one.skull, .nose = one.nose, .eyes = one.eyes, .chin = .12, .mood = one.mood, .turn = one.turn},
                        .hair = one.hair, .coat = one.shirt, .rim = 66, .adorn = [&](Figure& f, const TablePerson& who) {
                            // Runs while tablePerson draws, so the captured references are still
                            // valid. It hands over the person as tablePerson passes it, not the
                            // values set above.
                            for (const Worn worn : one.worn) worn(f, who);
                        },
                        .handsFree = false, .lean = one.turn * .3});
    fade(guest.canvas, painted(disc({32, 32}, 30), white));
    // The rim comes after the fade, because it reaches out to 31.5, beyond the faded disc's radius
    // of 30. Its inner edge at 28.5 covers the border of the disc.
    guest.add(matter::cast(rim), ring({32, 32}, 31.5, 28.5));
    guest.canvas.put(c);
}

}  // namespace art
