// The house's best player tips his hat to whoever has won; his partner throws the last ball up.
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Dolls.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

void player(Figure& figure) {
    const Cheerer him{.face = {.centre = {90, 142}, .size = 32, .skin = 0xc88858, .blush = 0xc85840, .iris = 0x5c3818, .lashes = 0x1c100c, .smile = 1,
                               .man = true, .skull = Skull::slender, .nose = Nose::hooked, .jaw = 1.02,
                               .chin = .16, .mood = Mood::sly, .turn = .32, .frown = -.3, .wry = .8},
                      .cloth = {0xffffff, 0xe4e4f4, 0x8c88b0}, .sleeve = .86, .cuff = 0xffc838};
    const Point left[]{{-2.15, .7}, {-1.8, -1.1}}, right[]{{2.8, .9}, {1.95, -.55}};
    const Point grip = gripOf(him, left[0], left[1]);
    cue(figure, grip + Point{-44, 120}, grip + Point{30, -78}, 13);
    raisedArm(figure, him, -1, left[0], left[1], Palm::clenched);
    trunk(figure, him, 340, [](cairo_t* c) {
        painted(facet("34,184 64,184 90,262 116,184 148,184 156,344 24,344"), along({30, 190}, {150, 330}, {0xe03848, 0x9c1028, 0x480414}))(c);
        drawn(together({curve("64,184 90,262 116,184"), curve("90,262 90,344")}), 0xffc050, 3)(c);
        for (double x = 40; x < 150; x += 13) drawn(curve({{x, 184}, {x, 344}}), {0xffb0a0, .22}, 1.6)(c);
        for (const double y : {276., 300.}) painted(disc({97, y}, 4), 0xffd050)(c);
    });
    bow(figure, {90, 200}, 22, 0x181428);
    const Hair hair{hairHue::black, Cut::cropped, .3};
    {
        const LargeHead head(figure, him.face, 1.06);
        ears(figure, him.face);
        face(figure, him.face);
        hairBefore(figure, him.face, hair);
        const Face& look = him.face;
        for (const double side : {-1., 1.})
            figure.add(matter::fur, strand({onHead(look, side * .03, .58), onHead(look, side * .3, .58), onHead(look, side * .5, .68)}, 6, 1.6), 0x18101c);
        // His bowler, pushed back.
        const auto worn = [](const Shape& shape) { return turned(shape, {96, 104}, .1); };
        figure.add(matter::cloth, worn(blob("58,106 | 58,78 72,60 96,56 120,60 134,78 134,106 |")),
            along({60, 60}, {130, 110}, {0x706888, 0x34304c, 0x141020}));
        figure.add(matter::silk, worn(strand("58,98 96,104 134,98", 12, 12)), 0xc01830);
        figure.add(matter::cloth, worn(blob("44,100 | 68,108 96,111 124,108 148,100 | 146,110 122,118 96,121 70,118 46,110 |")), along({44, 100}, {148, 118},
                                                                                                                  {0x807898, 0x2c2844}));
    }
    raisedArm(figure, him, 1, right[0], right[1], Palm::clenched);
}

void partner(Figure& figure) {
    const Cheerer her{.face = {.centre = {212, 154}, .size = 30, .iris = 0x2898c0, .lidColour = 0x30a888, .eyeSize = .9, .smile = 1, .skull = Skull::heart,
                               .nose = Nose::straight, .jaw = .9,
                               .chin = .1, .mood = Mood::shouting, .turn = -.32,
                               .frown = -.7, .wing = 1.4, .rouge = .3},
                      .cloth = {0x80f0c0, 0x108c60, 0x043c30}, .sleeve = 0, .weave = matter::silk};
    const Hair hair{hairHue::auburn, Cut::bob, -.4};
    {
        const LargeHead head(figure, her.face, 1.06);
        hairBehind(figure, her.face, hair);
    }
    const Point left[]{{-2.2, 1.4}, {-2.1, -.2}}, right[]{{2.7, 3}, {1.6, 3.8}};
    raisedArm(figure, her, -1, left[0], left[1]);
    trunk(figure, her, 340, [](cairo_t* c) {
        for (double y = 214; y < 340; y += 13)
            for (double x = 160 + std::fmod(y, 26.) / 2; x < 270; x += 13) painted(star({x, y}, 4, 3, 1), {0xd8ffe8, .8})(c);
    });
    raisedArm(figure, her, 1, right[0], right[1], Palm::clenched);
    beadString(figure, "192,200 202,210 212,214 222,210 232,200", 4, {0xfff4ec});
    {
        const LargeHead head(figure, her.face, 1.06);
        face(figure, her.face);
        hairBefore(figure, her.face, hair);
        figure.add(matter::silk, strand("178,136 212,118 246,136", 9, 9), 0xffc838);
        bow(figure, {240, 126}, 17, 0xffc838);
    }
    poolBall(figure, {150, 92}, 23, 8, .2);
    for (const auto& [at, size] : {std::pair{Point{150, 56}, 8.}, {{122, 74}, 6.}, {{182, 76}, 7.}}) figure.mark(star(at, 4, size, size * .24), 0xfff8c0);
}

}  // namespace art::slot_cassiven
