// An old shophouse café: patterned floor tiles, a ceiling fan's shadow, and an old aunt with her coffee.
#include "media/mahjong/Tiles.h"
#include "media/multiplayer/MultiplayerLook.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/tables/TablePerson.h"
#include "media/tables/Felt.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace art::casino_mahjongmy_multiplayer {

// A cup of coffee on its saucer.
static void coffeeCup(Figure& figure, Point foot, double size) {
    // The foot is the middle of the cup's base and everything scales with size. At size 34 the rim
    // lies 30.6 above the foot and is about 45 wide.
    figure.add(matter::porcelain, oval(foot, size * 1.05, size * .26), 0xf4f0e4);
    // The handle comes before the cup, whose side then covers both of its ends.
    figure.add(matter::porcelain, wire({foot + Point{size * .5, -size * .72}, foot + Point{size * 1.02, -size * .66},
                                        foot + Point{size * .86, -size * .3}, foot + Point{size * .4, -size * .24}}, size * .15), 0xffffff);
    figure.add(matter::porcelain, blob({{foot.x - size * .66, foot.y - size * .9, corner},
        {foot.x + size * .66, foot.y - size * .9, corner}, {foot.x + size * .5, foot.y - size * .2}, {foot.x, foot.y},
        {foot.x - size * .5, foot.y - size * .2}}), 0xffffff, [&](cairo_t* c) {
        // The band runs a full size to each side, wider than the cup's .66, and relies on the
        // cup's shape to cut it off.
        drawn(curve({foot + Point{-size, -size * .62}, foot + Point{0, -size * .56}, foot + Point{size, -size * .62}}), 0x2a8c78, size * .12)(c);
        // Gives five dots, at -.4, -.2, 0, .2 and .4. The limit of .5 lies between steps, so
        // rounding in the sum can't drop or add a dot.
        for (double x = -.4; x < .5; x += .2) painted(disc(foot + Point{x * size, -size * .36}, size * .055), 0xf0503c)(c);
    });
    // The coffee lies at rim height but is narrower than the rim, .58 against .66, which leaves a
    // white edge.
    figure.add(matter::glass, oval(foot - Point{0, size * .9}, size * .58, size * .14), 0x5a2c10);
}

// One floor tile: four petals, and a quarter of a ring in each corner.
static void floorTile(cairo_t* c, Point at, double size) {
    painted(plate(at.x, at.y, size, size), 0xf0e4c8)(c);
    // The rings are centred on the corners, so three quarters of each would spill onto the
    // neighbours. The clip keeps one quarter, and where four tiles meet the quarters close into a
    // full ring.
    clipped(plate(at.x, at.y, size, size), [&](cairo_t* c) {
        const Point middle = at + Point{size / 2, size / 2};
        for (const Point edge : {at, at + Point{size, 0}, at + Point{0, size}, at + Point{size, size}})
            painted(ring(edge, size * .42, size * .3), 0x2a9d86)(c), painted(disc(edge, size * .16), 0xf0503c)(c);
        for (int petal = 0; petal < 4; ++petal) painted(leaf(middle, middle + dial(petal * pi / 2, size * .4), size * .11), 0xe08a3c)(c);
        painted(disc(middle, size * .08), 0x1c5c70)(c);
    })(c);
    // The joint is drawn outside the clip, so the line keeps its full width across the edge.
    drawn(plate(at.x, at.y, size, size), {0x4a3a28, .5}, 1)(c);
}

// Casts a faint, blurred shadow of four blades, 40 wide at the hub and 84 at the tip, turned half
// a radian off the axes.
static void fanShadow(cairo_t* c, Point hub, double reach) {
    // The blades and hub overlap, so they are painted in solid black on one layer and thinned to
    // .07 only when it is put down. Painting them faintly one by one would darken the overlaps.
    Layer blades(c);
    for (int blade = 0; blade < 4; ++blade) painted(strand({hub, hub + dial(blade * pi / 2 + .5, reach)}, 40, 84), black)(blades);
    painted(disc(hub, 44), black)(blades);
    blur(blades, 9);
    blades.put(c, .07);
}

// The cloth, with a compass in the middle. The compass doesn't name the winds, since the seats' winds change with each
// hand. The lamp over the table lights the middle.
static void printCloth(Layer& cloth, const Area& felt) {
    constexpr Colour thread{0xffe8a0, .3};
    const Point hub{480, 324};
    // The pattern gets a layer of its own, so that weave works on the print and leaves the plain
    // cloth alone.
    Layer print = cloth.blank();
    for (const double radius : {104., 98., 54.}) drawn(disc(hub, radius), thread, radius > 100 ? 3 : 1.6)(print);
    // Even steps give the four long points of 94, which stop short of the ring at 98; odd steps
    // give the short diagonal ones of 62.
    for (int i = 0; i < 8; ++i) {
        const double angle = i * pi / 4;
        // Each point is split down its axis into a brighter and a fainter half, which makes it
        // look folded.
        painted(facet({polar(hub, angle, i % 2 ? 62 : 94), polar(hub, angle + .5, 17), hub}), {0xffe8a0, .34})(print);
        painted(facet({polar(hub, angle, i % 2 ? 62 : 94), polar(hub, angle - .5, 17), hub}), {0xffe8a0, .16})(print);
    }
    // Peonies with leaves grow from both sides towards the compass.
    for (const double side : {-1., 1.})
        for (const auto& [x, y, size] : {std::tuple{372., 300., 58.}, {296., 226., 40.}, {304., 386., 44.}, {392., 420., 34.}, {394., 196., 32.}}) {
            // In the list x is a distance from the hub, while y is a height on the page. The entry
            // 372, 300 gives flowers at x 108 and x 852, both at y 300. The 324 repeats the hub's
            // own y, so change the two together.
            const Point at = hub + Point{side * x, y - 324};
            // A step of 1.26 is close to a fifth of a turn. Adding side starts the leaves at a
            // different angle left and right, so the two sides aren't exact mirrors.
            for (int i = 0; i < 5; ++i) painted(leaf(at, polar(at, i * 1.26 + side, size * 1.45), size * .26), {0x0a6c50, .95})(print);
            // The rings go from widest to narrowest, so the paler inner petals lie over the outer
            // ones. For size 58 the outer petals are centred 36 from the middle and reach to about
            // 59.
            for (const auto& [reach, petals] : {std::pair{1., 0xf0605cu}, {.74, 0xff8c7cu}, {.46, 0xffc4a8u}})
                for (int i = 0; i < 7; ++i) {
                    // Seven petals share the turn evenly. The last term starts the three rings at
                    // 3, 2.22 and 1.38 radians.
                    const double angle = i * 2 * pi / 7 + reach * 3;
                    const Shape one = oval(polar(at, angle, size * reach * .62), size * reach * .4, size * reach * .36, angle);
                    painted(one, {petals, .94})(print), drawn(one, {0xfff0d0, .6}, 1.2)(print);
                }
            painted(disc(at, size * .13), {0xffe08a, .8})(print);
        }
    // The border lies 17 inside the cloth: for a felt at x 20 and 920 wide, it runs from 37 to
    // 923.
    const Area band = felt.grown(-17);
    for (const double inset : {0., 15.}) drawn(plate(band.grown(-inset), 12), thread, 1.8)(print);
    // The leaves run along the top border, midway between the two lines that lie 15 apart. Each is
    // 16 long and they are 24 apart, the first at x 61 and the last at 901, so none reaches the
    // corners.
    for (double x = band.x + 24; x < band.x + band.w - 16; x += 24) painted(leaf({x - 8, band.y + 7.5}, {x + 8, band.y + 7.5}, 3.4), thread)(print);
    weave(print);
    print.put(cloth);
    // Lamplight and the darker edge come after the print is put down, so that they tint cloth and
    // pattern alike.
    filled(around({480, 330}, 60, 420, {{0, {0xffe0a0, .34}}, {1, {0xffe0a0, 0}}}))(cloth);
    filled(around({480, 330}, 230, 600, {{0, {0x011410, 0}}, {1, {0x011410, .3}}}))(cloth);
}

// Paints the room from back to front: floor, table, cloth, and the fan's shadow over them.
static void cafe(cairo_t* c) {
    for (double x = 0; x < 960; x += 64)
        for (double y = -20; y < 120; y += 64) floorTile(c, {x, y}, 64);
    filled(down(0, 120, {{0, {0x10241c, .3}}, {1, {0x10241c, .1}}}))(c);
    Figure table(c);
    const Area felt{20, 104, 920, 560};
    // The wood is 20 wider than the cloth on each side, which makes it span the full width from 0
    // to 960.
    table.add(matter::wood, plate(felt.grown(20), 30), down(84, 640, {0x8a4a24, 0x5a2a14}));
    place(c, table.canvas, 6);
    Layer cloth(c, felt);
    // The namespace is needed here because the local area felt hides the function of the same
    // name.
    art::felt(cloth, felt, 0x3cc8a4, 0x14745c);
    printCloth(cloth, felt);
    // Cuts the square layer to rounded corners. This comes before the inner shadow, which has to
    // follow the rounded edge.
    fade(cloth, painted(plate(felt, 18), white));
    innerShadow(cloth, {0x041c18, .6}, {0, 3}, 8);
    cloth.put(c);
    // Falls after the cloth is down, so wood and cloth are shaded in one sweep.
    fanShadow(c, {560, 360}, 420);
}

// The café owner's old aunt, who watches the game. She sits behind the player's tiles, which never hide her face.
static void auntie(Figure& figure, tables::Onlooker::Mood mood) {
    // The rim of 664 is the cloth's lower edge, 104 + 560, so it has to follow if the felt moves.
    // The hands are posed further down, by mood. The dress and adorn callbacks capture nothing and
    // work from the person they are handed.
    const TablePerson aunt{.face = {.centre = {882, 404}, .size = 35, .skin = 0xf0b890, .blush = 0xff6a60, .iris = 0x4a2814, .lidColour = 0xd88a80, .smile = .9,
                                    .skull = Skull::round, .nose = Nose::snub, .turn = -.3, .frown = -.2, .wry = -.3},
                           .hair = {{0xffffff, 0xd4d8e4, 0x8890a8}, Haircut::bun, .2}, .coat = {0xffa088, 0xe8503c, 0x9a2428}, .rim = 664, .cuff = 0xfff0c8,
                           .dress = [](Figure& figure, const TablePerson& who) {
                               // The robe goes first, as the apron lies over it.
                               crossedRobe(figure, who, 0xfff0c8, 0x3cc8a0);
                               const auto at = [&](double x, double y, bool sharp = false) { return who.chest(x, y, sharp); };
                               const Shape apron = blob({at(-.95, 3.5, true), at(.95, 3.5, true), at(1.2, 4.6), at(1.3, 7.4, true), at(-1.3, 7.4, true), at(-1.2, 4.6)});
                               figure.add(matter::cloth, apron, 0x2c9c8c, all({folds(at(0, 2), 1.1, 210, 9, {0x0c4c48, .4}, {0xa0f0dc, .3}), [&](cairo_t* c) {
                                   for (int i = 0; i < 20; ++i) {
                                       // Sets twenty buds in five rows of four, with odd rows
                                       // moved along by half a step. Bud 5 is the second in row 1:
                                       // x is -.9 + .6 + .3 = 0 and y is 4.62.
                                       const Point bud = at(-.9 + .6 * (i % 4) + .3 * (i / 4 % 2), 4 + .62 * (i / 4));
                                       // Five petals, about a fifth of a turn apart. Their
                                       // distances are plain page units, so they don't scale with
                                       // her as the buds' places do.
                                       for (int petal = 0; petal < 5; ++petal) painted(disc(polar(bud, petal * 1.257, 3.4), 2.6), 0xfff0d8)(c);
                                       painted(disc(bud, 2), 0xffa040)(c);
                                   }
                               }}));
                           },
                           .adorn = [](Figure& figure, const TablePerson& who) {
                               for (const double side : {-1., 1.}) figure.add(matter::pearl, disc(onHead(who.face, side * 1.02, .5), 5), 0xfff4e0);
                               blossom(figure, who.at(.66, -1.2), 13, 0xffb070);
                               const auto line = [&](const Line& path) {  // lines of laughter
                                   Line on;
                                   // Maps each point from face to page before the curve is drawn,
                                   // so the lines follow the turn of her head while the stroke
                                   // keeps its width.
                                   for (const Point at : path) on.push_back(onHead(who.face, at.x, at.y));
                                   figure.smudge(drawn(curve(on), {0x9a4c38, .5}, 1.5), .4);
                               };
                               for (const double side : {-1., 1.}) {
                                   line({{side * .34, .3}, {side * .6, .5}, {side * .66, .8}});
                                   line({{side * .8, .06}, {side * .94, 0}}), line({{side * .8, .16}, {side * .94, .2}});
                               }
                               line({{-.4, -.62}, {0, -.67}, {.4, -.62}});
                           },
                           .handsFree = false};
    // Her body goes in first; the arms and the cup are laid over it.
    tablePerson(figure, aunt, mood);
    // A glad aunt rests one hand and waves the other. The early return leaves out the cup, since
    // her hands are taken.
    if (mood == Luck::glad) {
        armOf(figure, aunt, 1, {1.72, 3}, {1.02, 3.7}, Hold::rests);
        return armOf(figure, aunt, -1, {1.86, 2.3}, {1.9, .86}, Hold::waves);
    }
    // She holds a cup in both hands. When the player loses, she raises the cup to hide her face.
    const double y = mood == Luck::sorry ? 1.3 : 3.1;
    // The foot is worked out now and captured by value, so the callback doesn't depend on the
    // local aunt. The cup is stamped before the arms so that her hands close over it.
    figure.stamp([foot = aunt.chest(0, y + .5)](cairo_t* c) { Figure cup(c); coffeeCup(cup, foot, 34); cup.canvas.put(c); });
    // Both points of each arm are taken from y, so the hands rise and sink with the cup.
    for (const double side : {-1., 1.}) armOf(figure, aunt, side, {1.6, y + .5}, {.86, y + .2}, Hold::rests);
}

// Draws the emblem for the game's tile: three mahjong tiles fanned out behind a cup of coffee.
static void cupAmongTiles(Figure& figure) {
    const auto tile = [&](const char* name, Point at, double turn) {
        // The name must be one that tileNamed knows, because its result is dereferenced at once.
        // The callback holds copies of its values, as it may outlast this call.
        figure.stamp([=](cairo_t* c) { mahjongTile(c, at, 60, *rules::mahjong::tileNamed(name), turn); });
    };
    // The middle tile stands 14 higher and goes in first; the outer two lean away from it, and the
    // cup comes last, in front.
    tile("animal3", {90, 48}, 0);
    tile("red", {40, 62}, -.16);
    tile("flower1", {140, 62}, .16);
    coffeeCup(figure, {90, 126}, 34);
}

// The picture is handed over as a function, to be drawn on demand. The translated titles keep the
// order of the word lists below: Chinese, Vietnamese, Indonesian, Thai.
TileLook tile() { return {"casino_mahjongmy_multiplayer", "Three-Player Mahjong", 0x2a9d86, 0xf0503c, metal::gold, cupAmongTiles,
                          typeface::brush, "三人麻将", "Mạt Chược Ba Người", "Mahjong Tiga Pemain", "ไพ่นกกระจอก สามคน"}; }

// Draws a round marker with one wind's sign. Both discs take their radius from the width alone, so
// the size should be square or taller. At a width of 50 the radii are 23 and 18.5, which leaves a
// gold rim of 4.5.
static void windMarker(cairo_t* c, Size size, const char* sign) {
    const Point middle{size.w / 2, size.h / 2};
    Figure marker(c, size);
    marker.add(matter::forged(metal::gold, 3), disc(middle, size.w * .46));
    marker.add(matter::enamel, disc(middle, size.w * .37), 0xd8382c);
    // One font serves both to centre the sign and to draw it; with two different ones it would sit
    // off centre.
    const Font font{"Noto Serif CJK TC Bold", size.w * .54};
    marker.mark(lettering(sign, font, centred(sign, font, middle)), white);
    marker.outline({0x200c08, .8});
    marker.canvas.put(c);
}

// Fills in the game's words, five texts to an entry: English, Chinese, Vietnamese, Indonesian,
// Thai. The order carries the language, so a text left out would shift those after it. A key
// already in the map is overwritten. The map keeps views of its keys, which is fine for literals
// since they last as long as the program.
static void addWords(std::map<std::string_view, Texts>& words) {
    words["wall"] = {"Wall", "余牌", "Còn", "Sisa", "เหลือ"};
    words["fan"] = {"fan", "番", "phán", "fan", "ฟาน"};
    words["discard_hint"] = {"Your turn: tap a tile twice to discard it", "轮到你：点两下即可打出", "Lượt bạn: chạm hai lần để đánh một quân",
                             "Giliran Anda: ketuk ubin dua kali untuk membuang", "ตาคุณ แตะตัวที่จะทิ้งสองครั้ง"};
    words["win"] = {"WIN", "胡", "Ù", "MENANG", "ชนะ"};
    words["kong"] = {"KONG", "杠", "KONG", "KONG", "กัง"};
    words["pung"] = {"PUNG", "碰", "PUNG", "PUNG", "ผ่อง"};
    words["chow"] = {"CHOW", "吃", "CHOW", "CHOW", "ฉี"};
    words["joker"] = {"JOKER", "百搭", "JOKER", "JOKER", "โจ๊กเกอร์"};
    words["pass"] = {"PASS", "过", "BỎ QUA", "LEWAT", "ผ่าน"};
    // From here to dots_only are the names of what scores. They should match the terms in the
    // rules text below.
    words["animals"] = {"Animals", "动物", "Con vật", "Hewan", "สัตว์"};
    words["faces"] = {"Faces", "脸谱", "Mặt nạ", "Topeng", "หน้ากาก"};
    words["flowers"] = {"Own flowers", "本位花", "Hoa của mình", "Bunga sendiri", "ดอกไม้ของตน"};
    words["kongs"] = {"Kongs", "杠", "Kong", "Kong", "กัง"};
    words["dragons"] = {"Dragons", "三元牌", "Rồng", "Naga", "มังกร"};
    words["own_wind"] = {"Own wind", "自风", "Gió của mình", "Angin sendiri", "ลมของตน"};
    words["all_pungs"] = {"All pungs", "碰碰胡", "Toàn pung", "Semua pung", "ผ่องล้วน"};
    words["dots_only"] = {"Dots only", "清一色", "Toàn văn", "Hanya titik", "จุดล้วน"};
    // Neighbouring literals join into one text and a comma ends a language, so a stray or lost
    // comma would shift the languages. The same numbers stand in all five texts and must change
    // together. All pungs with dots only makes 2 + 3 = 5 fan, just enough to win. At 5 fan the
    // discarder pays 10 stakes and the other loser 5; on a tile drawn by the winner, both pay 10.
    words["rules"] = {
        "Everyone gets thirteen tiles. In turn, take one from the wall and discard one. East begins, and moves on with each hand. "
        "Flowers, seasons, animals and faces are laid out and replaced.\n"
        "Make four sets and a pair. A set is a pung (three alike), a kong (four alike, with a further tile from the wall) or a chow (three dots in a row). "
        "Claim a discard for a win, a pung or a kong from anyone, for a chow only from the player before you. A win goes first, a chow last. "
        "The joker stands for any tile in your hand, but for no claim.\n"
        "A win needs 5 fan, and 10 count at most: 1 for each animal, face, kong, set of dragons or of your own wind, and for a flower or season of your seat (east 1, south 2, west 3); "
        "2 for all pungs, 3 for dots only. Each loser pays fan times the stake; the discarder pays double, and both do if you drew the tile yourself. An empty wall is a draw.",
        "每人十三张牌。轮流摸一张、打一张。东家先打，每局轮庄。花、季、动物和脸谱牌亮出后补牌。\n"
        "凑成四组加一对。一组可为刻子（三张相同）、杠（四张相同，另补一张）或顺子（三张相连的筒子）。别家打出的牌可胡、碰、杠，只有上家的牌可吃。胡优先，吃最后。飞牌可在手中代替任何牌，但不能用来碰、杠、吃。\n"
        "至少五番起胡，最多计十番：每张动物、脸谱、每个杠、每组三元牌或自风各一番，本位花季各一番（东1、南2、西3）；碰碰胡两番，清一色三番。每位输家付番数乘底注；放炮者加倍，自摸则两家都加倍。牌墙摸完为流局。",
        "Mỗi người nhận mười ba quân. Lần lượt bốc một quân và đánh một quân. Đông đi trước và đổi sau mỗi ván. Hoa, mùa, con vật và mặt nạ được bày ra rồi bốc bù.\n"
        "Xếp bốn bộ và một đôi. Bộ là pung (ba quân giống nhau), kong (bốn quân giống nhau, bốc thêm một) hoặc chow (ba quân văn liên tiếp). "
        "Có thể lấy quân vừa đánh để ù, pung hoặc kong từ bất kỳ ai, còn chow chỉ từ người ngay trước. Ù được ưu tiên, chow sau cùng. Quân joker thay mọi quân trên tay nhưng không dùng để lấy quân.\n"
        "Ù cần 5 phán, tính tối đa 10: mỗi con vật, mặt nạ, kong, bộ rồng hoặc gió của mình được 1, hoa hay mùa đúng chỗ ngồi được 1 (đông 1, nam 2, tây 3); toàn pung 2, toàn văn 3. "
        "Mỗi người thua trả số phán nhân mức cược; người đánh ra quân đó trả gấp đôi, nếu tự bốc thì cả hai trả gấp đôi. Hết quân là hòa.",
        "Setiap pemain mendapat tiga belas ubin. Bergiliran, ambil satu dan buang satu. Timur mulai dan berpindah setiap ronde. Bunga, musim, hewan, dan topeng dibuka lalu diganti.\n"
        "Buat empat set dan satu pasang. Set adalah pung (tiga sama), kong (empat sama, ambil satu lagi), atau chow (tiga titik berurutan). "
        "Ubin buangan boleh diambil untuk menang, pung, atau kong dari siapa saja, tetapi chow hanya dari pemain sebelum Anda. Menang didahulukan, chow terakhir. Joker menggantikan ubin apa pun di tangan, tetapi tidak untuk mengambil buangan.\n"
        "Menang perlu 5 fan, dihitung paling banyak 10: 1 untuk tiap hewan, topeng, kong, set naga atau angin sendiri, dan bunga atau musim sesuai kursi (timur 1, selatan 2, barat 3); "
        "2 untuk semua pung, 3 untuk hanya titik. Setiap yang kalah membayar fan kali taruhan; pembuangnya dua kali, dan keduanya dua kali jika Anda mengambilnya sendiri. Ubin habis berarti seri.",
        "ผู้เล่นได้ไพ่คนละสิบสามตัว ผลัดกันจั่วหนึ่งตัวและทิ้งหนึ่งตัว ลมตะวันออกเริ่มและเปลี่ยนทุกตา ดอกไม้ ฤดู สัตว์ และหน้ากากให้วางเปิดแล้วจั่วใหม่\n"
        "รวมให้ได้สี่ชุดกับหนึ่งคู่ ชุดคือผ่อง (สามตัวเหมือน) กัง (สี่ตัวเหมือน จั่วเพิ่มหนึ่งตัว) หรือฉี (จุดเรียงสามตัว) ตัวที่ทิ้งเรียกเพื่อชนะ ผ่อง หรือกังได้จากทุกคน ส่วนฉีได้จากผู้เล่นก่อนหน้าเท่านั้น "
        "ชนะมาก่อน ฉีมาหลังสุด โจ๊กเกอร์แทนตัวใดก็ได้ในมือ แต่ใช้เรียกตัวที่ทิ้งไม่ได้\n"
        "ต้องมีอย่างน้อย 5 ฟาน นับสูงสุด 10 สัตว์ หน้ากาก กัง ชุดมังกร หรือลมของตนได้อย่างละ 1 ดอกไม้หรือฤดูตรงที่นั่งได้ 1 (ตะวันออก 1 ใต้ 2 ตะวันตก 3) ผ่องล้วน 2 จุดล้วน 3 "
        "ผู้แพ้จ่ายฟานคูณเดิมพัน ผู้ทิ้งตัวชนะจ่ายสองเท่า ถ้าจั่วเองทั้งสองคนจ่ายสองเท่า ไพ่หมดกองถือว่าเสมอ"};
}

// Hooks the café into the shared look: the scene, the onlooker, the extra pictures and the words.
// Scene, companion and pictures are stored as functions, so nothing is painted here.
void dress(MultiplayerLook& look) {
    look.scene = cafe;
    look.companion = auntie;
    look.more = [](Gallery& gallery) {
        addMahjong(gallery);
        // Three winds are enough for three seats. The pictures are named wind/east, wind/south and
        // wind/west.
        for (const auto& [wind, sign] : {std::pair{"east", "東"}, {"south", "南"}, {"west", "西"}})
            gallery.add(std::string("wind/") + wind, [sign = sign](cairo_t* c, const Wanted& wanted) { windMarker(c, wanted.size, sign); });
        gallery.add("last", [](cairo_t* c, const Wanted& wanted) {
            // A plain yellow plate, 2 in from each side: a wanted size of 60 by 80 gives 56 by 76.
            painted(plate(Area{0, 0, wanted.size.w, wanted.size.h}.grown(-2), 9), 0xffe04c)(c);
        });
    };
    addWords(look.words);
}

}  // namespace art::casino_mahjongmy_multiplayer
