// The soldiers who march behind the reels, seen to the waist: spearmen, and Tessalin among her guard.
#include "media/parts/Beards.h"
#include "media/parts/Flames.h"
#include "media/parts/Faces.h"
#include "media/parts/Motion.h"
#include "media/parts/Tessalin.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

constexpr double wallTop = 104;  // top of the wall behind which the soldiers march: the reels' frame

namespace {

enum class Headgear { crested, hooded, turbaned };

// The centre and size inside `face` do not matter, because `soldier` replaces them with values of
// its own.
struct Soldier {
    double x, size;
    Face face;
    Headgear headgear = Headgear::crested;
    // Not owned; null means no beard. The hue must outlive the call that draws the soldier.
    const Hue* beard = nullptr;
};

// Takes the `at` of `soldier`, so the headgear hops and sways with the head. Positions count in
// head sizes from the centre of the face. The turban and the mail cap return early; what follows
// them is the crested helmet.
template <class At> void headgear(Figure& march, const Soldier& who, const At& at, double phase, Colour coat) {
    const double u = who.size;
    if (who.headgear == Headgear::turbaned) {
        // Three bands, each higher and narrower than the last: half the width falls from 1.12 to
        // .88.
        for (const double high : {0., .42, .8})
            march.add(matter::cloth, wire({at(-1.12 + high * .3, -.62 - high), at(0, -.98 - high), at(1.12 - high * .3, -.62 - high)}, u * .62), mix(coat, 0xfff0d0, .72 - high * .2));
        march.add(matter::forged(metal::gold, 2), disc(at(.1, -1.2), u * .26));
        return;
    }
    if (who.headgear == Headgear::hooded) {  // a cap of mail
        march.add(matter::forged(metal::iron, 3), blob({at(-1.2, 1, true), at(-1.3, -.5), at(-.8, -1.4), at(0, -1.7), at(.8, -1.4), at(1.3, -.5), at(1.2, 1, true),
                                                        at(.94, 0), at(.7, -.6), at(0, -.8), at(-.7, -.6), at(-.94, 0)}));
        march.add(matter::forged(metal::bronze, 2), wire({at(-1.06, -.62), at(0, -1), at(1.06, -.62)}, u * .3));
        return;
    }
    // Five feathers in a fan, highest near the middle. They are drawn before the helmet, which
    // hides their roots.
    for (int i = 0; i < 5; i++)
        march.add(matter::feather, leaf(at(0, -1.3), at(-1.5 + i * .42 - .2 * swing(phase, 2), -2.5 + std::abs(i - 2.4) * .24), u * .26),
                  i % 2 ? 0xff5a30 : 0xd81c14);
    march.add(matter::forged(metal::bronze, 1.6),
              blob({at(-1.16, .5, true), at(-1.2, -.7), at(-.6, -1.45), at(.1, -1.6), at(.8, -1.4), at(1.24, -.6), at(1.16, .5, true), at(.86, -.1),
                    at(.8, -.46, true), at(.1, -.66), at(-.7, -.46, true), at(-.86, -.1)}));
}

// A marching soldier. He takes two steps while `phase` runs from 0 to 1. By night he carries a torch.
void soldier(Figure& march, const Soldier& who, double phase, bool run, bool night, Colour coat) {
    // The hop has two beats in a phase, one for each step, while the sway has one.
    const double hop = (run ? 7 : 3.4) * pulse(phase, 2), sway = (run ? 3 : 1.4) * swing(phase), u = who.size;
    // Places the head 3.1 sizes above the wall, so larger soldiers stand out higher: with a size
    // of 17 the centre is at 104 - 52.7 = 51.3 before the hop.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(who.x + sway + x * u, wallTop - 3.1 * u + hop + y * u, sharp); };
    // A copy, since the same face serves several soldiers and is constant.
    Face him = who.face;
    him.centre = at(0, 0), him.size = u, him.man = true;

    const Point hand = at(2.2, 2.6);
    // The shaft starts 6 sizes below the face, well under the top of the wall, so its end does not
    // show after the cut. It comes before the coat and the hand, which closes over it at the end.
    march.add(matter::wood, wire({at(2, 6), at(2.5, -2)}, u * .34), 0x9c5c28);
    if (night)
        bonfire(march, at(2.5, -1.8), u * 1.2, u * 1.9, swing(phase, 3));
    else
        march.add(matter::chased(metal::silver, 1.4), facet({at(2.54, -3.3), at(2.96, -2.3), at(2.5, -1.8), at(2.04, -2.3)}));
    march.add(matter::cloth, blob({at(-2.4, 5, true), at(-2.3, 2.6), at(-1.1, 1.6), at(1.1, 1.6), at(2.3, 2.6), at(2.4, 5, true)}), coat);
    march.add(matter::forged(metal::bronze, 1.6), blob({at(-1.5, 2, true), at(0, 2.5), at(1.5, 2, true), at(1.6, 5, true), at(-1.6, 5, true)}));
    neck(march, him, at(0, 2.2).y, u * .8);
    face(march, him);
    if (who.beard) beard(march, him, *who.beard, .5);
    headgear(march, who, at, phase, coat);
    march.add(matter::cloth, wire({at(1.9, 3.4), hand}, u * .8), coat * .9);
    march.add(matter::skin, disc(hand, u * .46), him.skin);
}

// Cuts the soldiers off where the wall begins, since they march behind it.
void behindWall(Figure& march) {
    // The outline has to come before the cut, or it would also run along the top of the wall. Call
    // this once, after the last soldier, because anything added later would not be cut off.
    march.outline({0x1c0c08, .95}, 1);
    fade(march.canvas, painted(plate(0, 0, 200, wallTop), white));
}

// Faces to be shared. A centre of nothing and a size of 1 are placeholders that `soldier`
// overwrites.
constexpr Face veteran{.centre = {}, .size = 1, .skin = 0xe0a070, .iris = 0x503018, .smile = .2, .skull = Skull::slender, .nose = Nose::hooked, .jaw = 1.05,
                       .turn = .7, .frown = .9},
    recruit{.centre = {}, .size = 1, .skin = 0xffd0a4, .iris = 0x3070b0, .eyeSize = .9, .smile = 1, .skull = Skull::square, .nose = Nose::straight, .chin = .14,
            .mood = Mood::laughing, .turn = -.6, .frown = -.6},
    giant{.centre = {}, .size = 1, .skin = 0xb87848, .iris = 0x2c1c10, .smile = 1, .skull = Skull::square, .nose = Nose::broad, .jaw = 1.2, .chin = .14,
          .mood = Mood::shouting, .turn = .3, .nod = -.1, .frown = .3};

}  // namespace

// The two smaller men are drawn first, so the larger one in the middle overlaps them. The
// different offsets to `phase` keep them from hopping in time.
void spearmen(Figure& march, double phase, bool run, bool night) {
    const Colour coat = 0xc02820;
    soldier(march, {40, 13.6, veteran, Headgear::turbaned, &hairHue::grey}, phase + .2, run, night, coat);
    soldier(march, {150, 13.6, recruit, Headgear::hooded}, phase + .4, run, night, coat);
    soldier(march, {92, 17, giant, Headgear::crested, &hairHue::black}, phase, run, night, coat);
    behindWall(march);
}

void captainsGuard(Figure& march, double phase, bool run, bool night) {
    soldier(march, {32, 14, giant, Headgear::hooded, &hairHue::brown}, phase + .3, run, night, 0x2c5cb8);
    soldier(march, {158, 14, recruit, Headgear::turbaned, &hairHue::auburn}, phase + .6, run, night, 0x2c5cb8);
    // Tessalin is a whole figure rather than a `Soldier`, so she is drawn on a canvas of her own
    // and stamped between her guards. At a zoom of .62 and a shift of 14, the wall cuts her off
    // about (104 - 14) / .62 = 145 units down.
    march.stamp([&](cairo_t* c) {
        constexpr double zoom = .62;
        // The same two beats in a phase as in `soldier`, so she marches at the pace of the men.
        cairo_translate(c, 48, 14 + (run ? 6 : 3) * pulse(phase, 2));
        cairo_rotate(c, run ? .05 : .01);
        cairo_scale(c, zoom, zoom);
        Figure her(c, Area{0, -10, 150, 390});
        tessalin(her, {.phase = phase, .blade = .2 * swing(phase)});
        her.canvas.put(c);
    });
    // Comes after the stamp, so that Tessalin is outlined and cut off together with her guard.
    behindWall(march);
}

}  // namespace art::slot_brennark
