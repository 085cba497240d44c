// Six ravens above the roofs of an old town at dusk.
#include "media/boards/games/race_altravenn/Parts.h"

namespace art::race_altravenn {

// Gathers the drawing functions and texts of the ravens' race into one TrackLook and turns it into
// the board's gallery. gallery() hands the look to trackGallery() first, then adds the finish
// curtain and the award to the result. box() and threeRavens() are not called here but handed over
// as functions, the first in the look, the second in the tile.
static void box(cairo_t* c, const TrackLook& look, const boards::Box& box) {
    // The id must begin with the racer's digit, as '3' - '0' gives 3. It must not be empty, since
    // front() needs a character.
    const int racer = box.id.front() - '0';
    const Hue& hue = silksOf(racer);
    boxGround(c, box, look.race.table, {hue.light, mix(hue.body, 0x7456a8, .15), mix(hue.deep, 0x3a2468, .3)});
    const Colour sky = mix(hue.light, white, .72);
    painted(oval({96, 78}, 84, 68), around({96, 78}, 78, {{0, sky}, {.4, alpha(sky, .85)}, {.86, alpha(sky, 0)}}))(c);
    putRacer(c, look, racer, {88, 86}, 192, .68 + racer * .03);
    numberDisc(c, racer, hue, {36, 122}, 23);
}

static void threeRavens(Figure& figure) {
    figure.add(matter::wax, disc({92, 72}, 58), around({80, 56}, 76, {0xfff4c0, 0xffb03a, 0xf07a3c}));
    // Later birds lie over earlier ones, so racer 1, the largest at 142, comes last.
    for (const int racer : {2, 4, 1})
        figure.stamp([racer](cairo_t* c) {
            const Point at = racer == 2 ? Point{62, 48} : racer == 4 ? Point{118, 62} : Point{82, 100};
            // In raven() the wing is highest near phase .76. At .69 racer 4's wings are still
            // rising, at .84 the others' are already sinking, and all are high.
            putSketch(c, [&](Figure& one) { raven(one, racer, Gait::running, racer == 4 ? .69 : .84); }, at, racer == 1 ? 142 : 112, -.2, {190, 140});
        });
}

TileLook tile() { return {"race_altravenn", "Ravens over Altravenn", 0x7456a8, 0xffb03a, metal::gold, threeRavens, typeface::myth, "渡鸦竞飞"}; }

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    // Built on the first call and kept until the program ends. Every set of texts has the same
    // order of languages: English, Chinese, Vietnamese, Indonesian, Thai.
    static const TrackLook look{
        {{"race_altravenn", 0x7456a8, 0x3c2868, lanternLight, &metal::gold, {}, {}, typeface::myth}, tile(), outOfFocus(ground),
         {"Every box is a raven. It wins when that raven is first at the lantern tower.", "每格是一只渡鸦；它最先飞到灯塔即中奖。",
          "Mỗi ô là một con quạ. Ô thắng khi con quạ đó tới tháp đèn trước.", "Tiap kotak adalah seekor gagak. Menang bila ia tiba pertama di menara lentera.",
          "แต่ละช่อง คือกาหนึ่งตัว ชนะเมื่อ กาตัวนั้น ถึงหอโคมไฟก่อน"},
         {Texts{"A whirlwind takes a raven, and the win is multiplied by 2, 3 or 5.", "旋风卷走一只渡鸦，奖金乘以2、3或5。",
                "Lốc xoáy cuốn một con quạ, tiền thắng nhân 2, 3 hoặc 5.",
                "Angin puyuh menyambar seekor gagak, dan kemenangan dikali 2, 3, atau 5.", "ลมหมุน พัดกาไปหนึ่งตัว เงินรางวัล คูณ 2, 3 หรือ 5"},
          {"A raven gets golden feathers. Its box wins too.", "一只渡鸦披上金羽，它的投注格也中奖。", "Một con quạ mọc lông vàng. Ô của nó cũng thắng.",
           "Seekor gagak berbulu emas. Kotaknya ikut menang.", "กาตัวหนึ่ง ได้ขนทองคำ ช่องของมัน ชนะด้วย"},
          {"The joker raven flies along. Every box wins.", "百搭渡鸦加入比赛，所有投注格都中奖。", "Quạ joker bay cùng. Mọi ô đều thắng.",
           "Gagak joker ikut terbang. Semua kotak menang.", "กาโจ๊กเกอร์ร่วมบิน ทุกช่องชนะ"}}},
        raven, {140, 54}, ground, paddock, [](Figure&) {}, lanternTower, perch, box, slipstream, whirlwind};
    Gallery all = trackGallery(spec, look);
    all.add(boards::track::finish.key, lanternCurtain);
    addTrackAward(all, look, {ornament::fan(19, ornament::plume({hue::violet, hue::amber})), signs::pointed});
    return all;
}

}  // namespace art::race_altravenn
