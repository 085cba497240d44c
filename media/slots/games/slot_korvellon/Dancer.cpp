/*
 * Draws the same crowned dancer twice: as a moving symbol on a small grid centred on x 75, and as
 * a larger, still figure that cheers. Both take their features from one face builder and share the
 * hands, the crowned head and the lotus. Head and crown are written in the small grid only, so the
 * larger figure enlarges them to fit. The order of drawing gives the depth: back hair first, then
 * the body, then face, front hair and crown, and at last the lotus that hides where the body ends.
 */
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

static void spireCrown(Figure& figure) {
    const Matter gold = matter::cast(metal::gold);
    const Shape wing = blob("56,56 | 49,46 43,34 | 43,50 37,54 | 43,64 41,72 | 50,78 53,88 | 56,74");
    figure.add(matter::chased(metal::gold, 3), together({wing, mirrored(wing, 75)}));
    figure.add(gold, strand("75,26 75,2", 8, 1));
    // The rings go from the top down so that each lower, wider one overlaps the one above: tier 3
    // is 6.6 wide at y 21, tier 0 is 21 wide at y 42.
    for (int tier = 3; tier >= 0; tier--) figure.add(matter::chased(metal::gold, 3), oval({75, 42 - tier * 7.}, 21 - tier * 4.8, 6 - tier * .6));
    figure.add(matter::forged(metal::gold, 2), blob("50,62 | 50,47 | 64,42 75,35 | 86,42 100,47 | 100,62 | 88,53 75,56 | 62,53"));
    cabochon(figure, {75, 47}, 3.4, 4.4, 0xf01848, metal::gold);
    // The beads follow the curve of the band, lower towards the sides: 51 at x 56, but 49.6 at x
    // 65.
    for (double x : {56., 65., 85., 94.}) bead(figure, {x, 48 + std::abs(x - 75) * .16}, 2.2, 0x20d890);
}

static Face dancersFace(double turn, double closed) {
    return {.centre = {75, 73}, .size = 24, .skin = 0xe8a878, .blush = 0xe86850, .lips = 0xd02048, .iris = 0x5a2c10, .lidColour = 0xe8a020,
            .eyeSize = .86, .closed = closed,
            .smile = .6, .skull = Skull::heart, .nose = Nose::straight, .eyes = EyeCut::almond, .slant = .08, .brows = .8, .turn = turn,
            .gaze = {-.5, .1}, .wing = 1.9};
}

// The crown and the orchid have fixed places that fit only a face centred on {75, 73}, so other
// positions must be reached with zoomed. The back hair isn't drawn here; callers draw it earlier,
// before neck and body.
static void crownedHead(Figure& figure, const Face& her) {
    face(figure, her);
    hairBefore(figure, her, {hairHue::black, Haircut::bob, 0});
    spireCrown(figure);
    orchid(figure, {102, 76}, 10);
}

// Slim fingers, held together, each with a golden tip; the arm is in silk.
static void dancingHand(Figure& figure, const Joints& joints, double angle, double thumb, double size, Colour skin) {
    const Hand hand{joints.wrist, angle, 25 * size, skin, thumb, .05};
    // Each golden tip runs on past the end of the finger by .55 of its last joint, so a joint of
    // 10 gives 5.5 more. The gold is added before the skin, and the finger then covers the root of
    // the tip.
    for (const Line& bones : fingers(hand))
        figure.add(matter::cast(metal::gold), strand({bones[1], bones[2] + (bones[2] - bones[1]) * .55}, 3.6 * size, 1.6 * size));
    figure.add(matter::skin, all({arm(joints, 12 * size, skin), openHand(hand)}));
    // The sleeve ends at the same .36 along the forearm as the second bracelet below, which covers
    // its edge. Move the two together.
    const Point hem = between(joints.wrist, joints.elbow, .36);
    figure.add(matter::silk, together({disc(joints.shoulder, 7 * size), strand({joints.shoulder, joints.elbow}, 14 * size, 13 * size), disc(joints.elbow, 6.4 * size),
                                       strand({joints.elbow, hem}, 13 * size, 14 * size)}), 0xe02850);
    for (const double along : {.08, .36}) {
        const Point at = between(joints.wrist, joints.elbow, along);
        const double across = angleOf(joints.elbow, joints.wrist) + pi / 2;
        figure.add(matter::cast(metal::gold), wire({polar(at, across, 6 * size), polar(at, across, -6 * size)}, 3.4 * size));
    }
}

static void lotusSeat(Figure& figure, Point foot, double size, bool before) {
    // The front petals go from the outer pairs inwards, so the middle one lies on top. Their
    // length grows with the angle, 34 in the middle but about 63 at 1.35, which leaves the body
    // visible above the dip.
    for (const double angle : before ? std::vector<double>{-1.35, 1.35, -.9, .9, -.45, .45, 0.} : std::vector<double>{-1.1, 1.1, -.7, .7})
        figure.add(matter::petal, leaf(foot, foot + dial(angle, (before ? 34 + 30 * std::abs(std::sin(angle)) : 62) * size), 13 * size),
                   around(foot, 60 * size, {0xfff0d0, 0xff90c8, 0xe83898}));
}

// The dancer rises from a lotus, one hand high and one low, her fingers bent back and her eyes aside.
void dancer(Figure& figure, double phase) {
    const Face her = dancersFace(glance(-.36, phase), moment(phase, .5, .22));
    const double sway = 3 * swing(phase, 2);
    constexpr Point chin{75, 66};
    // Back hair and face are drawn at different times, with the arms and the neck in between, and
    // both go through this one zoom. That keeps them aligned.
    const auto head = [&](const auto& part) { zoomed(figure, {75, 73}, chin, .94, part); };
    head([&](Figure& figure) { hairBehind(figure, her, {hairHue::black, Haircut::bob, 0}); });
    // Only the wrists move, and in opposite directions: with a sway of 3 they stand at x 35 and
    // 119, both nearer the middle. Shoulders and elbows stay fixed, so the sleeves keep their hold
    // on the dress.
    dancingHand(figure, {{46, 110}, {20, 99}, {32 + sway, 62}}, -2.5, 1, 1.2, her.skin);
    dancingHand(figure, {{104, 110}, {133, 128}, {122 - sway, 99}}, -.4, -1, 1.1, her.skin);
    neck(figure, {.centre = chin, .size = 22, .skin = her.skin}, 104, 13);
    figure.add(matter::silk, blob("34,140 | 34,114 46,101 62,97 88,97 104,101 116,114 | 116,140 |"), down(97, 136, {0xff5070, 0xb00c3c}));
    figure.add(matter::chased(metal::gold, 2), blob("48,100 | 75,109 102,100 | 112,108 | 100,121 75,128 50,121 | 38,108 |"));
    beadString(figure, "50,111 75,119 100,111", 3, {0x20d890, 0xf01848});
    head([&](Figure& figure) {
        const Leaning leaning(figure, her, .12 - .1 * pulse(phase));
        crownedHead(figure, her);
    });
    lotusSeat(figure, {75, 146}, .72, true);
    // The cut at y 134 comes before the outline, so that the outline follows the finished shape.
    endBelow(figure, 134);
    figure.outline({0x2c0c10, .95});
}

// The dancer in the dance of thanks: one hand high, one before her heart.
void dancerCheers(Figure& figure) {
    constexpr Point head{220, 138};
    constexpr double zoom = 1.35;
    Face look = dancersFace(-.36, 0);
    // The look is completed before it goes into the cheerer, so head and trunk start from the same
    // face.
    look.smile = 1, look.gaze = {};
    Cheerer her{.face = look, .cloth = {0xff7890, 0xd81848, 0x700828}, .dress = [](cairo_t* c) {
                     drawn(together({curve("182,258 220,266 258,258"), curve("182,270 220,278 258,270")}), 0xffd050, 5)(c);
                 }};
    // Two versions of the face are in use. This one has its place and size in the large figure,
    // for the trunk; look keeps the small grid that hair and crown need and is enlarged when
    // drawn. The sizes nearly agree: 24 * 1.35 = 32.4 against 31.
    her.face.centre = head, her.face.size = 31;
    zoomed(figure, look.centre, head, zoom, [&](Figure& figure) { hairBehind(figure, look, {hairHue::black, Haircut::bob, 0}); });
    dancingHand(figure, {{184, 206}, {136, 188}, {140, 130}}, -2.6, 1, 1.7, look.skin);
    trunk(figure, her, 340, her.dress);
    figure.add(matter::chased(metal::gold, 3), blob("176,182 | 220,198 264,182 | 276,192 | 260,214 220,226 180,214 | 164,192 |"));
    beadString(figure, "184,202 220,214 256,202", 4, {0x20d890, 0xf01848});
    // This hand is drawn after trunk and necklace because it is held before her chest, while the
    // raised one was drawn before them and stays behind.
    dancingHand(figure, {{258, 206}, {290, 252}, {238, 250}}, -1.8, -1, 1.5, look.skin);
    zoomed(figure, look.centre, head, zoom, [&](Figure& figure) { crownedHead(figure, look); });
    lotusSeat(figure, {220, 344}, 1.7, true);
}

}  // namespace art::slot_korvellon
