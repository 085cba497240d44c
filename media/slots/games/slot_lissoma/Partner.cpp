/*
 * Draws a standing man in a tailcoat who holds out a rose. One Actor describes his pose, and the
 * clothes take their places from it through at, neck and covering, so a change of pose carries
 * them along. Parts are added from back to front: coat tails, legs, neck, shirt, waistcoat, coat
 * fronts, bow, head and arms.
 */
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

// The partner has one hand on his heart, and in the other a rose for the dancer.
void partnerCheers(Figure& figure) {
    constexpr Hue coat{0x8088d8, 0x30347c, 0x10103c}, breeches{0xffffff, 0xf0e8f4, 0xa898b8}, leather{0x8a86a8, 0x24203c, 0x0a0814};
    const Actor him{.face = {.centre = {212, 104}, .size = 24.5, .skin = 0xd89870, .iris = 0x2c78c8, .lashes = 0x20141c, .eyeSize = .72, .smile = 1, .man = true,
                             .skull = Skull::square, .nose = Nose::straight, .jaw = 1, .chin = .2, .mood = Mood::laughing, .turn = -.34},
                    .hair = {hairHue::black, Haircut::cropped, .4}, .tilt = -.1, .hips = {-.4, 4.4}, .shoulderDrop = -.3, .spineBow = .3, .build = 1.24};
    const double u = him.u();
    for (const double side : {-1., 1.})  // the coat's tails hang behind his knees
        figure.add(matter::cloth, blob({{him.at(0, .8), corner}, {him.at(side * 1.04, .8), corner}, him.neck() + Point{side * 1.6, 7} * u,
                                        {him.neck() + Point{side * 1.5, 9} * u, corner}, {him.neck() + Point{side * .4, 8.6} * u, corner}}), coat.deep);
    stride(figure, him, {.side = 1, .ankle = {.7, 12.5}, .toes = .3, .width = 1.45}, breeches, leather);
    // The angle pi - .3 is the other foot's .3 mirrored left to right, so both feet turn outwards
    // alike.
    stride(figure, him, {.side = -1, .ankle = {-.7, 12.5}, .toes = pi - .3, .width = 1.45}, breeches, leather);
    neck(figure, him.face, him.at(0, .12).y, u);
    figure.add(matter::silk, him.covering({{-.5, 0, corner}, {0, .1, corner}, {.5, 0, corner}, {.9, .06}}, 1.02, .96), 0xfff8fc);
    figure.add(matter::silk, him.covering({{-.6, .4, corner}, {0, .5, corner}, {.6, .4, corner}}, .98, .96), across(him.at(-1, .4), him.at(1, 1),
               {0xff8ab0, 0xd02060, 0x780c38}), [&](cairo_t* c) { for (const double y : {.6, .72, .84}) painted(disc(him.at(0, y), u * .1), 0xffd870)(c); });
    // Multiplying x by side makes both coat fronts from one outline. The inner edge runs from .3
    // at the collar to .66 at the bottom, which leaves the shirt and waistcoat visible between the
    // halves.
    for (const double side : {-1., 1.}) {
        figure.add(matter::cloth, blob({{him.at(side * .3, -.03), corner}, him.at(side * .8, .02), him.at(side * 1.08, .14), him.at(side * 1.1, .4),
                                        {him.at(side * 1.1, .94), corner}, {him.at(side * .66, .88), corner}, him.at(side * .48, .6), him.at(side * .5, .3)}),
                   across(him.at(-1, 0), him.at(1.2, 1), coat));
        figure.add(matter::silk, blob({{him.at(side * .28, -.02), corner}, him.at(side * .7, .1), {him.at(side * .78, .26), corner},
                                       {him.at(side * .46, .6), corner}, him.at(side * .4, .26)}), 0x181848);
    }
    bow(figure, him.at(0, .04), u * .7, white);
    head(figure, him);
    {
        // The block ends the life of leaning before the arms are drawn, so the head's tilt applies
        // to the moustache alone.
        const Leaning leaning(figure, him.face, him.tilt);
        Face lower = him.face;  // the moustache moves with his laugh
        lower.centre.y += .2 * him.u();
        trimmedMoustache(figure, lower, hairHue::black);
    }
    drawArm(figure, him, {.side = 1, .hand = {.5, 2.1}, .sleeve = .9, .flare = .82, .cloth = coat, .cuff = white, .thumb = 1});
    const ArmPose offers{.side = -1, .hand = {-2.3, .2}, .grasp = Grasp::closed, .sleeve = .9, .flare = .82, .cloth = coat, .cuff = white};
    // Stem and bloom are measured from the same pose that drawArm gets below, so the rose follows
    // if the hand is moved.
    const Point grip = gripOf(him, offers), bloom = grip - Point{4, 52};
    figure.add(matter::leaf, wire({grip + Point{3, 22}, grip, bloom}, 4.4), 0x2c8c48);
    greenLeaf(figure, grip - Point{1, 14}, grip - Point{22, 26}, 6);
    rose(figure, bloom, 21, 0xf02450);
    // Drawn after the rose so that the closed hand lies over the stem.
    drawArm(figure, him, offers);
}

}  // namespace art::slot_lissoma
