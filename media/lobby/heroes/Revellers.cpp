// Who makes a night of it: on a roof, in a ballroom, at a pier, in a hall of gold.
#include "media/parts/Actor.h"
#include "media/lobby/heroes/critters.h"
#include "media/paint/Noise.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"

namespace art::greeter {

// She dances over the roof, her gown gathered in one hand, a fan in the other.
void roofLady(Figure& p) {
    constexpr Hue gown{0xffd0f0, 0xf8489c, 0x7a0c5c}, lining{0xfff0d0, 0xffc890, 0xa85a5c}, hair{0xd89ab0, 0x5a2440, 0x200a1c};
    const Actor who{.face = {.centre = {4, -340}, .size = 23, .skin = 0xffcca6, .lips = 0xe0204c, .iris = 0x3a9ad0, .lidColour = 0xb04890, .eyeSize = .86,
                             .skull = Skull::slender, .nose = Nose::straight, .mood = Mood::laughing, .turn = .22, .nod = -.1, .wing = 1.6},
                    .hair = {hair, Cut::bun, -.3}, .tilt = .22, .hips = {-1.5, 4.9}, .shoulders = .5, .belly = .65, .build = 1.26};
    // Each lock starts close to the face centre at (4,-340), one of them at (-6,-346). They are
    // laid down before anything else, so the head painted at the end covers their roots.
    for (const Line& lock : {Line{{-4, -362}, {-34, -376}, {-58, -358}, {-84, -372}, {-104, -352}}, {{-6, -346}, {-34, -346}, {-58, -322}, {-84, -328},
            {-100, -304}}, {{-4, -330}, {-26, -316}, {-44, -288}, {-66, -286}, {-78, -262}}})
        tail(p, lock, 34, 2, hair);
    const Reach lifts{.side = -1, .hand = {-4.3, 4}, .grasp = Grasp::closed, .sleeve = .88, .flare = .9, .cloth = gown, .cuff = 0xffe0a8, .thumb = 1, .bones = 1.14};
    // The hand is worked out long before it is drawn, because the cloth has to meet it. The point
    // 45% along the hand from the wrist becomes a sharp corner of both the train and the gown. The
    // later reach() must get this same Reach, or the fist would close beside the cloth.
    const Hand lifted = handOf(who, lifts);
    const Point gathered = polar(lifted.wrist, lifted.angle, lifted.length * .45);
    // The inside of her train shows behind her feet.
    p.add(matter::silk, blob({{gathered, corner}, {-128, -120}, {-122, -50}, {-134, -14, corner}, {-70, -26}, {0, -20}, {0, -120}}),
          across({-130, -150}, {0, 0}, lining), folds(gathered, -.4, 230, 8, alpha(lining.deep, .7), {0xffffff, .5}));
    for (const auto& [hip, knee, ankle, way] : {std::tuple{who.at(-.2, 1.1), Point{-34, -96}, Point{-24, -18}, 2.6}, {who.at(.3, 1.1), {24, -100}, {46, -26}, .5}}) {
        p.add(matter::silk, leg(hip, knee, ankle, 44), across(knee - Point{40, 40}, knee + Point{40, 40}, {0xffe0d0, 0xf0a898, 0x9a4c5c}));
        shoe(p, ankle, way, 31, gown);
    }
    // Behind her bodice, which hides where the sleeve begins.
    const Reach hold{.side = 1, .hand = {3.7, -.5}, .grasp = Grasp::closed, .sleeve = .88, .flare = .9, .cloth = gown, .cuff = 0xffe0a8, .bones = 1.1};
    const Hand held = handOf(who, hold);
    const Point grip = polar(held.wrist, held.angle, held.length * .4);
    // Outer pairs go first and the middle feather last, so the fan overlaps evenly towards its
    // centre. Angles run from .3 - .96 = -.66 to 1.26, and lengths from 68 at the ends to 76 in
    // the middle. A negative odd i gives -1 for i % 2, which still counts as true, so both halves
    // get matching colours.
    for (const int i : {-4, 4, -3, 3, -2, 2, -1, 1, 0})
        feather(p, {grip, grip + dial(.3 + i * .24, 76 - std::abs(i) * 2.), 13, i % 2 ? 0xff8ac8u : 0xffd0a0u, white, i * .8});
    for (const int i : {-4, -2, 0, 2, 4}) p.mark(drawn(curve({grip, grip + dial(.3 + i * .24, 54)}), 0xffe0a0, 1.8));
    reach(p, who, hold);
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.1, 1.04,
                                     {{16, -150}, {46, -96}, {98, -58, corner}, {52, -34}, {8, -46}, {-34, -36}, {-74, -58, corner}, gathered + Point{-6, 14},
                                      {gathered, corner}, who.at(-1.1, 1.1)}),
          across(who.at(-1, .2), {40, -40}, gown), [&](cairo_t* c) {
              // Folds come first so that the sequins glitter on top of them. Where i % 3 is 0 the
              // dot is deep pink and smallest, .6; the white ones measure .9 and 1.2.
              folds(who.at(0, .75), .75, 280, 11, alpha(gown.deep, .6), {0xffffff, .3})(c);
              Dice sequins(5);
              for (int i = 0; i < 1700; ++i)
                  painted(disc({sequins.between(-120, 100), sequins.between(-300, -30)}, .6 + i % 3 * .3),
                          i % 3 ? Colour{0xffffff, .6} : alpha(gown.deep, .5))(c);
          });
    // These are the five hem points of the gown above, from right to left. Move them together, or
    // the trimming leaves the edge.
    p.add(matter::silk, strand("98,-58 52,-34 8,-46 -34,-36 -74,-58", 8, 8), 0xffe0a8);
    ribbon(p, {who.at(-1.02, .62), who.at(0, .68), who.at(1.02, .62)}, 11, 0xffe0a8);
    bow(p, who.at(.3, .66), 18, 0xffe0a8);
    for (const Point at : placesAlong({who.at(-.46, .0), who.at(0, .16), who.at(.46, .0)}, 7)) pearl(p, at, 3);
    // This arm waits until the gown is finished, so the fist lies over the gathered cloth. The fan
    // arm had to go under the bodice instead.
    reach(p, who, lifts);
    head(p, who, [&](cairo_t*) {
        bow(p, onHead(who.face, -.8, -1.2), 16, 0xff8ad0);
        bead(p, onHead(who.face, -1.06, .7), 5, 0x6af0ff);
    });
}

}  // namespace art::greeter
