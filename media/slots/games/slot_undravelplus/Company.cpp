// Symbols: the singer, the matchmaker, the painter and the storyteller, made up and dressed for the stage.
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Sleeves.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

constexpr Hue blackHair{0x484868, 0x181828, 0x08080e};

// A face in white paint, with rose around the eyes up to the brows.
static Face paintedFace(Point centre, double size, double phase) {
    // The common base of the roles, which then overwrite what differs. Of these values, closed
    // alone follows the phase, so the eyes shut in time with the animation.
    return {.centre = centre, .size = size, .skin = 0xfff0e6, .blush = 0xff3c6c, .lips = 0xe01030, .iris = 0x402018, .lashes = 0x180810,
            .lidColour = 0xff4878, .eyeSize = .9, .closed = moment(phase, .5, .3), .smile = .8};
}

// Undravel's face: long, with high cheekbones under her rouge, and narrow eyes with broad stage make-up.
static Face leadingLady(double phase) {
    // Centre and size are relied on elsewhere: the headdress uses fixed numbers around x 72, and
    // starCheers scales the head by u / 27. Change them together.
    Face look = paintedFace({72, 69}, 27, phase);
    look.skull = Skull::slender;
    look.chin = .08;
    look.slant = .16;
    look.eyeSize = .8;
    look.brows = 1.3;
    look.wing = 1.9;
    look.rouge = .55;
    return look;
}

// The shoulders hang from neckAt but the hem stays at y 136, so a lower neck makes a shorter robe:
// 36 high from y 100, 30 from y 106.
static void stageRobe(Figure& figure, Point neckAt, const Tones& silk, Colour collar, Colour trim) {
    const double x = neckAt.x, y = neckAt.y;
    figure.add(matter::silk, blob({{x - 54, 136, corner}, {x - 46, y + 14}, {x - 16, y, corner}, {x, y + 14, corner}, {x + 16, y, corner},
                                   {x + 46, y + 14}, {x + 54, 136, corner}}), down(y, 136, silk),
               all({drawn(curve({{x - 52, 126}, {x - 38, y + 16}, {x - 16, y + 4}}), trim, 3),
                    drawn(curve({{x + 52, 126}, {x + 38, y + 16}, {x + 16, y + 4}}), trim, 3)}));
    // The right-hand band runs on past the middle to the lower left, so the robe closes with one
    // side over the other.
    figure.add(matter::silk, together({wire({{x - 17, y}, {x, y + 17}}, 7), wire({{x + 17, y}, {x, y + 17}, {x - 12, y + 34}}, 7)}), collar);
}

// A row of pompoms on springs.
static void pompoms(Figure& figure, const Line& at, Point root, double radius, const std::vector<Colour>& colours, double tremble) {
    // Neighbours tremble in opposite directions. The colours repeat in turn, so seven balls with
    // two colours show the first colour at both ends. The list of colours must not be empty, since
    // its size is the divisor.
    for (std::size_t i = 0; i < at.size(); i++) {
        const Point ball = at[i] + Point{tremble * (i % 2 ? 1 : -1), 0};
        figure.add(matter::cast(metal::gold), wire({between(root, ball, .45), ball}, 1.8));
        bead(figure, ball, radius, colours[i % colours.size()]);
    }
}

// Undravel's face with her headdress of pearls. Her chin lies at (72, 100).
static void headdress(Figure& figure, const Face& look, double wave) {
    // The order matters: hair over the face, then the springs, then the gold over the springs. The
    // pompoms take .2 of the wave and the ends of the pearl strings .3, so a wave of 6 moves them
    // by 1.2 and 1.8.
    face(figure, look);
    partedHair(figure, look, blackHair);
    // Locks that are glued to the cheeks.
    for (const double side : {-1., 1.})
        figure.add(matter::silk, blob({{72 + side * 30, 50}, {72 + side * 25, 66}, {72 + side * 27, 88, corner}, {72 + side * 34, 74}}), blackHair.body);
    pompoms(figure, "26,42 32,24 50,12 72,8 94,12 112,24 118,42", {72, 46}, 6.4, {0xff5090, 0xffffff}, wave * .2);
    figure.add(matter::forged(metal::gold, 2.2), blob("34,46 | 36,30 46,34 | 52,18 61,26 | 72,10 83,26 | 92,18 98,34 | 108,30 110,46 | 72,33"));
    beadString(figure, "36,46 54,38 72,36 90,38 108,46", 3, {white});
    cabochon(figure, {72, 26}, 5.4, 6.4, 0x30e0c0, metal::gold);
    for (const double side : {-1., 1.}) beadString(figure, {{72 + side * 38, 50}, {72 + side * 39 + wave * .3, 92}}, 2.8, {white, 0xff70a0});
    figure.mark(leaf({72, 46}, {72, 55}, 2.4), 0xe01030);
}

// The long hair goes in first to lie behind the neck, and the robe follows the neck to cover its
// lower end. The singer and the dancer share these steps; crownedHead takes the headdress alone,
// for a body that is drawn elsewhere.
static void headWithCrown(Figure& figure, const Face& look, const Tones& silk, Colour collar, double wave) {
    looseHair(figure, blob("38,50 106,50 112,112 98,126 46,126 32,112"), {32, 40, 80, 86}, blackHair);
    neck(figure, look, 112, 18);
    stageRobe(figure, {72, 106}, silk, collar, 0xffd860);
    headdress(figure, look, wave);
}

void crownedHead(Figure& figure, double turn) {
    Face look = leadingLady(0);
    look.turn = turn;
    look.mood = Mood::laughing;
    headdress(figure, look, 0);
}

void singer(Figure& figure, double phase) {
    // One value moves sleeve, pompoms and pearls, which keeps them in step. Two bends of the
    // sleeve take it with opposite signs, so the silk ripples instead of shifting as a whole.
    const double wave = 6 * swing(phase);
    // One of Undravel's sleeves flies over her head.
    flyingSilk(figure, {{112, 134}, {128, 108}, {118, 80 + wave}, {130, 50}, {114, 24 - wave * .5}, {90, 14}, {74, 20}}, 23, 0xf02c70);
    Face look = leadingLady(phase);
    look.turn = glance(-.38, phase);
    look.gaze = {.35, 0};
    look.smile = .62;
    look.wry = .25;
    headWithCrown(figure, look, {0xff90b8, 0xf02c70}, 0x30d8c8, wave);
    figure.outline({0x30081c, .95});
}

void matchmaker(Figure& figure, double phase) {
    Face look = paintedFace({68, 66}, 30, phase);
    look.lidColour = 0x38b070;
    look.smile = 1;
    look.jaw = 1.6;
    look.mouth = 1.3;
    look.slant = -.08;
    look.brows = 1.5;
    look.skin = 0xffe0c4;
    look.frown = -.6;
    look.turn = glance(.3, phase);
    looseHair(figure, oval({68, 40}, 42, 34), {26, 6, 84, 68}, blackHair);
    neck(figure, look, 112, 20);
    stageRobe(figure, {68, 108}, {0xa8f058, 0x2ca038}, 0xf03048, 0xffd860);
    face(figure, look);
    partedHair(figure, look, blackHair);
    figure.mark(disc({96, 82}, 2.2), 0x301010);
    // The gap between the matchmaker's teeth.
    figure.mark(plate(onHead(look, 0, .7).x - 1.6, onHead(look, 0, .66).y, 3.2, 4.4, 1), 0x601018);
    // The matchmaker wears flowers all over her hair.
    const Point flowers[] = {{34, 35}, {102, 35}, {50, 20}, {86, 20}, {68, 16}};
    // Colours and flowers pair up by index, so both lists must hold the five entries of the loop.
    // The mirrored pairs around x 68 share a colour, and the middle rose comes last and largest,
    // over its neighbours.
    const Colour colours[] = {0xff3858, 0xff3858, 0xffa830, 0xffa830, 0xff4890};
    for (int i = 0; i < 5; i++) rose(figure, flowers[i], i == 4 ? 15 : 13, colours[i], .3 * swing(phase) + i);
    for (const double side : {-1., 1.}) {
        figure.add(matter::cast(metal::gold), ring({68 + side * 34, 78}, 5, 3));
        bead(figure, {68 + side * 34, 87 + swing(phase, 2)}, 4.6, 0xff4058);
    }
    // With y pointing down, an angle of -1.5 is almost straight up: at a swing of 0 the kerchief's
    // centre is near {124, 88}, 34 from the hand. The arm is drawn afterwards, over the gathered
    // end.
    const Point hand{122, 122}, kerchief = polar(hand, -1.5 + .35 * swing(phase, 2), 34);
    figure.add(matter::silk, blob({{hand + Point{-4, 0}, corner}, kerchief + Point{-20, 2}, {kerchief + Point{-10, -14}, corner},
        kerchief + Point{4, -10}, {kerchief + Point{18, -8}, corner}, {hand + Point{6, 0}, corner}}), 0xff5878,
        drawn(rungs({hand, kerchief}, 26, 40, 4, -.2), {0xffe0a0, .8}, 1.6));
    holdingArm(figure, {104, 116}, {108, 123}, hand + Point{0, -6}, 15, look.skin, 0x50b840);
    figure.outline({0x08280c, .95});
}

// The hat sits at fixed places around x 72, while moustache and beard are placed with onHead and
// follow the turn of the face. So the face must be centred at {72, 68}, as it is in scholarHead
// and painter.
static void scholar(Figure& figure, const Face& look, double phase) {
    ears(figure, look);
    face(figure, look);
    partedHair(figure, look, blackHair);
    // The scholar's hat, whose two wings tremble.
    for (const double side : {-1., 1.}) {
        // The swing is multiplied by side, so one wing rises as the other falls: at a swing of 1
        // the left tip is at y 20 and the right one at 28. The cap, added later, covers both
        // roots.
        const Point root{72 + side * 30, 30}, tip{72 + side * 66, 24 + 4 * swing(phase, 2) * side};
        figure.add(matter::silk, leaf(root, tip, 8.4), 0x2858d0, drawn(curve({root, tip}), 0xffd860, 2.4));
        figure.add(matter::cast(metal::gold), disc(tip, 3));
    }
    figure.add(matter::silk, blob("40,46 | 38,28 52,22 | 54,6 72,1 90,6 | 92,22 106,28 104,46 | 72,38"), down(0, 46, {0x5898ff, 0x1c3cb0}),
               drawn(curve("39,44 72,36 105,44"), 0xffd860, 4.4));
    cabochon(figure, {72, 25}, 8, 7.4, 0xf8fff0, metal::gold);
    figure.mark(leaf({72, 57}, {72, 41}, 3), 0xe82840);
    // The scholar's long moustache and beard.
    for (const double side : {-1., 1.})
        figure.add(matter::fur, strand({onHead(look, side * .04, .56), onHead(look, side * .4, .6), onHead(look, side * .68, .94), onHead(look, side * .66, 1.3)}, 5, 1.4),
                   blackHair.body);
    figure.add(matter::fur, blob({{onHead(look, -.3, .96), corner}, onHead(look, 0, .9), {onHead(look, .3, .96), corner}, onHead(look, .2, 1.4),
                                  {onHead(look, .04 + .06 * swing(phase), 1.86), corner}, onHead(look, -.18, 1.4)}), blackHair.body,
               drawn(together({curve({onHead(look, -.1, 1), onHead(look, .02, 1.7)}), curve({onHead(look, .12, 1), onHead(look, .04, 1.7)})}), blackHair.light, 1));
}

void scholarHead(Figure& figure, double turn) {
    Face look = paintedFace({72, 68}, 28, 0);
    look.man = true;
    look.skull = Skull::slender;
    look.nose = Nose::hooked;
    look.chin = .08;
    look.eyeSize = .82;
    look.turn = turn;
    look.mood = Mood::laughing;
    scholar(figure, look, .2);
}

void painter(Figure& figure, double phase) {
    Face look = paintedFace({72, 68}, 28, phase);
    look.man = true;
    look.lidColour = 0xff6070;
    look.skull = Skull::slender;  // a long, haughty face
    look.nose = Nose::hooked;
    look.eyes = EyeCut::narrow;
    look.skin = 0xffe8d4;
    look.blush = 0xf08070;
    look.eyeSize = .8;
    look.chin = .16;
    look.smile = .8;
    look.wry = .5;
    look.slant = .06;
    look.turn = glance(.42, phase);
    look.nod = -.1;
    neck(figure, look, 112, 21);
    stageRobe(figure, {72, 106}, {0x90d0ff, 0x2860d8}, white, 0xffd860);
    scholar(figure, look, phase);
    // Shaft and bristles turn together around {124, 116}. The hand is drawn close to that point,
    // at {123, 110}, so the brush rocks within the grip.
    const auto brush = [&](const Shape& shape) { return turned(shape, {124, 116}, .25 + .3 * swing(phase, 2)); };
    figure.add(matter::wood, brush(wire("124,130 124,74", 6.4)), 0xf0c068);
    figure.add(matter::fur, brush(blob("119,76 | 116,64 124,48 | 132,64 129,76 |")), down(48, 78, {0xe01838, 0xe01838, 0xfff8f0}));
    holdingArm(figure, {104, 116}, {110, 123}, {123, 110}, 16, look.skin, 0x3c74e0);
    figure.outline({0x08103c, .95});
}

void storyteller(Figure& figure, double phase) {
    Face look = paintedFace({75, 60}, 28, phase);
    look.man = true;
    look.skin = 0xe8584a;  // a red face, like that of an angry general in an opera
    look.blush = 0xa01010;
    look.lidColour = 0x200c10;
    look.smile = .2;
    look.frown = 1;
    look.brows = 1.5;
    look.jaw = 1.4;
    look.turn = glance(-.24, phase);
    // One gradient in picture coordinates shades brows, beard and moustache, so the white parts
    // high up are brighter than the tips of the beard.
    const Paint snow = down(60, 134, {0xffffff, 0xd4d4e8});
    // No neck is drawn for this role; the beard hangs from y 78 over the place where it would
    // show.
    stageRobe(figure, {75, 100}, {0xd890ff, 0x7028b0}, 0xffd040, 0xffd860);
    ears(figure, look);
    face(figure, look);
    for (const double side : {-1., 1.}) {
        figure.add(matter::silk, plate(75 + side * 40 - 7, 30, 14, 46, 5), 0xf8c030, drawn(plate(75 + side * 40 - 4, 34, 8, 38, 3), 0xd04020, 2));
        figure.add(matter::fur, leaf({75 + side * 6, 49}, {75 + side * 34, 46 - 3 * pulse(phase)}, 5.4, -side * 5), snow);
    }
    figure.add(matter::silk, blob("40,42 | 38,20 56,14 | 75,0 | 94,14 112,20 110,42 | 75,32"), down(0, 42, {0xffe868, 0xf09818}),
               all({drawn(curve("39,40 75,30 111,40"), 0xd03020, 5), drawn(curve("50,30 56,20 66,24 75,12 84,24 94,20 100,30"), 0xd03020, 2.4)}));
    bead(figure, {75, 4}, 6, 0xf03848);
    // A false beard in three parts, which hangs from the storyteller's ears.
    for (const double x : {-24., 24., 0.}) {
        // The middle part comes last to lie over the side ones. It sways by 4 and they by 2.4, and
        // its tip reaches y 134 against their 126.
        const double sway = 4 * swing(phase, 1) * (x == 0 ? 1 : .6);
        figure.add(matter::fur, blob({{75 + x - 13, 78, corner}, {75 + x + 13, 78, corner}, {75 + x + 12, 108},
                                      {75 + x * 1.15 + sway, x == 0 ? 134. : 126., corner}, {75 + x - 12, 108}}), snow,
                   drawn(together({curve({{75 + x - 5, 84}, {75 + x - 4 + sway * .5, 116}}),
                                   curve({{75 + x + 5, 84}, {75 + x + 3 + sway * .5, 116}})}), {0x7878a8, .5}, 1.6));
    }
    figure.addPair(matter::fur, leaf({75, 76}, {44, 84}, 6, 5), snow);
    // The beard already covers this part of the face, so the mouth is drawn on top of it. Its
    // height grows from 2 with the pulse, which makes him talk.
    figure.mark(oval({75, 84}, 6, 2 + 3 * pulse(phase, 3)), 0xa01830);
    figure.outline({0x200c30, .95});
}

// ---------------------------------------------------------------- above the reels

const Costume silkRose{{0xffa0c0, 0xe82868}, 0x30d8c8}, silkJade{{0x90ffd0, 0x108c68}, 0xf03868};

// Undravel above the frame of the reels, as large as the space allows. She throws both sleeves.
void dancer(Figure& figure, const Costume& costume, double phase, double wild) {
    constexpr double zoom = .68;
    const double lean = 6 * wild * swing(phase), bob = 2 * pulse(phase, 2);
    // The first two points lean with the body; the other four don't, and end 108 from the middle,
    // at x 12 or 228. The wave lags by 1.5 radians per point and so runs outwards, and adding side
    // keeps the two sleeves from mirroring each other.
    const auto sleeve = [&](double side) {
        Line path{{120 + lean + side * 24, 82}, {120 + lean + side * 40, 70 - 12 * wild}};
        for (int i = 1; i <= 4; i++)
            path.push_back({120 + side * (40 + i * 17.), 44 - 10 * wild + (12 + 9 * wild) * std::sin(fullTurn * phase + side - i * 1.5)});
        return path;
    };
    for (const double side : {-1., 1.}) {
        const Line silk = sleeve(side);
        flyingSilk(figure, silk, 24, costume.sash, 2.5);
        // The short sleeve covers the beginning of the silk. It takes the first tone of the robe,
        // so a costume's robe must have at least one.
        figure.add(matter::silk, strand({silk[0], between(silk[0], silk[1], .6), silk[1]}, 20, 17), costume.robe.front().colour);
    }
    // Puts x 72 of the singer's drawing at 120 + lean in the frame, where the sleeves begin on
    // either side. The view is 240 / .68 = 353 wide, which shrinks her to .68, and bob shifts her
    // down. The sleeves are drawn before this and keep their scale.
    figure.view({72 - (120 + lean) / zoom, -(1 + bob) / zoom}, 240 / zoom);
    Face look = leadingLady(0);
    look.turn = .34 * swing(phase);
    headWithCrown(figure, look, costume.robe, costume.sash, 6 * wild * swing(phase));
    // The plain view has to return before the outline, which goes around the sleeves as well as
    // the body.
    figure.view();
    figure.outline({0x280814, .9}, .9);
}

}  // namespace art::slot_undravelplus
