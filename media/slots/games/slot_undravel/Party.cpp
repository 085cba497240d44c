// Who celebrates what is won: the singer, whose silk flies, and the matchmaker, who can hardly believe it.
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Dolls.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Sleeves.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

// Draws the singer and the matchmaker as large cheering figures. A Cheerer holds face, hair, cloth
// and a dress function, which is handed to trunk to decorate the clothes. The head is split in
// two: the hair behind goes in before the trunk, the face and front hair after it, both under a
// LargeHead with the same factor so that they fit. Dress, silk, fan and headdress use fixed
// coordinates, which must be moved along with the face's centre.
void singerCheers(Figure& figure) {
    const Cheerer her{.face = {.centre = {88, 128}, .size = 33, .skin = 0xfff0e4, .blush = 0xf03868, .lips = 0xd81838, .iris = 0x503020,
                               .lidColour = 0xe02858, .eyeSize = .92, .smile = .95, .jaw = .9, .slant = .1, .mood = Mood::laughing,
                               .turn = .36, .nod = -.08, .gaze = {.25, 0},
                               .frown = -.2, .wry = .4, .wing = 1.6, .rouge = .7},
                      .hair = {hairHue::black, Cut::waves, -.2}, .cloth = {0xffc0d8, 0xf04c88, 0x98144c}, .cuff = 0x28b898, .dress = [](cairo_t* c) {
                          drawn(together({curve("68,178 92,208"), curve("114,176 92,208 70,244")}), 0x20a888, 11)(c);
                          painted(plate(30, 246, 130, 26), 0x20a888)(c);
                          drawn(together({curve("30,248 160,248"), curve("30,270 160,270")}), 0xffe070, 3)(c);
                      }};
    flyingSilk(figure, "26,92 8,60 32,30 62,44 86,22 118,34 142,20", 34, 0xf02c70);
    {
        const LargeHead head(figure, her.face, 1.06);
        for (const double x : {-18., 18.}) knot(figure, her.face.centre + Point{x - 8, -53}, 18, 18, hairHue::black);
        hairBehind(figure, her.face, her.hair);
    }
    raisedArm(figure, her, -1, {-2.2, 1.2}, {-1.9, -.7});
    trunk(figure, her, 340, her.dress);
    flyingSilk(figure, "126,226 150,236 170,226 164,258 182,282 170,310", 34, 0xf02c70, 2);
    raisedArm(figure, her, 1, {2.25, 3.5}, {1.1, 3});  // a hand on her heart
    {
        const LargeHead head(figure, her.face, 1.06);
        face(figure, her.face);
        hairBefore(figure, her.face, her.hair);
        beadString(figure, "60,96 74,86 92,83 108,88 118,98", 4, {white});
        blossom(figure, {58, 96}, 18, 0xf83870);
        blossom(figure, {71, 79}, 12, 0xffb0c8);
        figure.mark(leaf(onHead(her.face, 0, -.86), onHead(her.face, 0, -.5), 3), 0xe02040);
    }
}

// The two arms differ in depth: the one with the fan is drawn before the face, the one at her
// cheek after it.
void matchmakerCheers(Figure& figure) {
    const Cheerer her{.face = {.centre = {214, 130}, .size = 37, .skin = 0xffcfa6, .blush = 0xff4860, .iris = 0x583820, .lidColour = 0x28a070,
                               .eyeSize = .88, .smile = 1, .jaw = 1.5, .slant = -.08, .brows = 1.3, .mouth = 1.25, .mood = Mood::laughing,
                               .turn = -.3, .gaze = {-.3, 0},
                               .frown = -.5, .wry = -.3},
                      .hair = {hairHue::grey, Cut::bun, .1}, .cloth = {0xb8f070, 0x38a840, 0x0c5028}, .cuff = 0xe82848, .dress = [](cairo_t* c) {
                          drawn(together({curve("190,188 214,218"), curve("238,188 214,218 192,254")}), 0xe82848, 12)(c);
                          painted(plate(140, 262, 150, 20), 0xffc838)(c);
                      }};
    {
        // The factor 1 must be the same in all three head blocks of this figure, or hair, face and
        // headband would no longer match.
        const LargeHead head(figure, her.face, 1);
        hairBehind(figure, her.face, her.hair);
    }
    trunk(figure, her, 340, her.dress);
    // Stick, disc and heart share this point; the stick runs from it 84 units down, to y = 214.
    const Point fan{146, 130};
    figure.add(matter::wood, wire({{146, 214}, fan}, 6), 0x803018);
    figure.add(matter::silk, disc(fan, 34), 0xfff4e0, all({drawn(disc(fan, 31), 0xd89828, 5), painted(heart(fan, 18), 0xe82848)}));
    // The clenched hand follows the fan so that it closes over the stick.
    raisedArm(figure, her, -1, {-2.1, 3.5}, {-1.85, 2.4}, Palm::clenched);
    {
        const LargeHead head(figure, her.face, 1);
        face(figure, her.face);
        hairBefore(figure, her.face, her.hair);
    }
    raisedArm(figure, her, 1, {2.1, 3.1}, {1.5, 1.3});  // a hand to her cheek
    {
        // The head is opened a third time because the band, pearl and rose have to lie above the
        // hand as well as above the hair.
        const LargeHead head(figure, her.face, 1);
        figure.add(matter::silk, wire("175,106 212,91 251,106", 9), 0x30a038);
        pearl(figure, {212, 91}, 7);
        figure.mark(disc(onHead(her.face, -.66, .74), 2.4), 0x402018);
        rose(figure, {252, 92}, 20, 0xf02848);
    }
}

}  // namespace art::slot_undravel
