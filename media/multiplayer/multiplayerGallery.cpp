// The pictures that all tables on the game server need, drawn in each game's look.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/paint/Noise.h"
#include "media/parts/Buttons.h"
#include "media/parts/Coins.h"
#include "media/parts/Glyphs.h"
#include "media/parts/Panels.h"
#include "media/parts/SilkRibbon.h"
#include "media/tables/Cards.h"
#include "records/Cards.h"
#include "records/multiplayer/MultiplayerSpec.h"

#include <algorithm>

namespace art {

// Expands the list into one declaration of dress for each game, in a namespace with the game's
// name. The same list is expanded again in multiplayerGallery to call them, so a game added to the
// list must also define its dress function. EACH is undefined afterwards so that it can get its
// second meaning.
#define EACH(game) namespace game { void dress(MultiplayerLook&); }
#include "media/multiplayer/games.list"
#undef EACH

namespace {

// Each entry has its texts in the order English, Chinese, Vietnamese, Indonesian, Thai. These are
// defaults, which a game can replace by giving its own entry with the same key.
const std::map<std::string_view, Texts> usualTableWords{
    {"buyin", {"Buy in", "买入筹码", "Mang tiền vào bàn", "Bawa chip", "นำเงินเข้าโต๊ะ"}},
    {"balance", {"Balance", "余额", "Số dư", "Saldo", "ยอดเงิน"}},
    {"sitdown", {"BUY IN", "买入", "VÀO BÀN", "BAWA", "ตกลง"}},
    {"leave", {"LEAVE", "离开", "RỜI BÀN", "KELUAR", "ออก"}},
    {"stay", {"STAY", "留下", "Ở LẠI", "TETAP", "อยู่ต่อ"}},
    {"close", {"CLOSE", "关闭", "ĐÓNG", "TUTUP", "ปิด"}},
    {"ask_leave", {"Leave this table?", "离开牌桌？", "Rời khỏi bàn này?", "Tinggalkan meja ini?", "ออกจากโต๊ะนี้หรือไม่"}},
    {"ask_leave_hand", {"Leave now? This hand is played on without you, and its result counts.", "现在离开？本局由系统代打到底，输赢照常结算。",
                        "Rời bàn ngay? Ván này vẫn tiếp tục dù không có bạn, kết quả vẫn tính.", "Keluar sekarang? Ronde ini berlanjut tanpa Anda, dan hasilnya tetap dihitung.",
                        "ออกตอนนี้หรือไม่ ตานี้เล่นต่อโดยไม่มีคุณ และผลยังคิดตามปกติ"}},
    {"unseated", {"The time to buy in is up. You have lost your seat.", "未及时买入筹码，您已离座。",
                  "Bạn chưa mang tiền vào bàn kịp thời nên đã mất chỗ.", "Anda terlambat membawa chip, kursi Anda dilepas.",
                  "คุณไม่ได้นำเงินเข้าโต๊ะทันเวลา จึงเสียที่นั่ง"}},
    {"rules_title", {"Rules", "规则", "Luật chơi", "Aturan", "กติกา"}},
    {"waiting", {"Waiting for the next hand", "等待下一局", "Chờ ván tiếp theo", "Menunggu ronde berikutnya", "รอตาถัดไป"}},
    {"choose_seat", {"Choose a seat", "请选择座位", "Hãy chọn chỗ ngồi", "Pilih kursi", "เลือกที่นั่ง"}},
    {"imback", {"I'M BACK", "取消托管", "TÔI ĐÃ VỀ", "SAYA KEMBALI", "กลับมาแล้ว"}},
    {"you_win", {"You win", "你赢了", "Bạn thắng", "Anda menang", "คุณชนะ"}},
    {"you_lose", {"You lose", "你输了", "Bạn thua", "Anda kalah", "คุณแพ้"}},
    {"even", {"Even", "平局", "Hòa", "Seri", "เสมอ"}},
    {"ready", {"READY", "准备", "SẴN SÀNG", "SIAP", "พร้อม"}},
    {"spoils", {"This round", "本局结算", "Kết quả ván", "Hasil ronde", "ผลตานี้"}},
    {"you_bank", {"You hold the bank", "本局您坐庄", "Bạn làm cái", "Anda menjadi bandar", "คุณเป็นเจ้ามือ"}},
    {"pot", {"Pot", "底池", "Pot", "Pot", "กองกลาง"}},
    {"fold", {"FOLD", "弃牌", "ÚP", "TUTUP", "หมอบ"}},
    {"check", {"CHECK", "过牌", "XEM", "CEK", "ผ่าน"}},
    {"call", {"CALL", "跟注", "THEO", "IKUT", "ตาม"}},
    {"bet", {"BET", "下注", "CƯỢC", "TARUH", "เดิมพัน"}},
    {"raise", {"RAISE TO", "加注到", "TỐ", "NAIK", "เกทับ"}},
    {"allin", {"ALL IN", "全下", "TẤT TAY", "ALL-IN", "หมดหน้าตัก"}},
    {"pass", {"PASS", "不出", "BỎ LƯỢT", "LEWAT", "ผ่าน"}},
    {"hint", {"HINT", "提示", "GỢI Ý", "SARAN", "แนะนำ"}},
    {"play", {"PLAY", "出牌", "ĐÁNH", "MAIN", "ลงไพ่"}}};

// Puts the text in quotes and escapes line breaks and double quotes. Other bytes are copied one by
// one, so letters of several UTF-8 bytes come through unchanged.
std::string jsonText(std::string_view text) {
    std::string quoted = "\"";
    for (const char letter : text) quoted += letter == '\n' ? "\\n" : letter == '"' ? "\\\"" : std::string(1, letter);
    return quoted + '"';
}

// Takes the map by value, because the usual words are merged into it. Since these are never empty,
// the closing brackets at the end always have an opening partner.
std::string wordsAsJson(std::map<std::string_view, Texts> words) {
    // insert leaves existing keys alone, so the game's own words win over the usual ones.
    words.insert(usualTableWords.begin(), usualTableWords.end());
    std::string json;
    for (const auto& [key, texts] : words) {
        // The first key opens the object; each later key first closes the list of the key before
        // it. Two keys give {"a": ["x", "y"], then a line break, then "b": ["z", "w"]}, where the
        // return adds the last brackets.
        json += (json.empty() ? "{" : "],\n") + jsonText(key) + ": [";
        // The loop must bind by reference: the first language is recognised by its address, which
        // equals the start of the array, and gets no comma before it. A copy would have an address
        // of its own.
        for (const std::string_view& language : multiplayer::wordOrder)
            json += (&language == multiplayer::wordOrder ? "" : ", ") + jsonText(in(texts, language));
    }
    return json + "]}\n";
}

// The board with a hand's result. Its words stand on the ribbon.
void resultBoard(Figure& figure, const Area& area, const Hue& panelHue, const Tones* metal) {
    // The panel starts 20 below the top, while the ribbon covers 3 to 45, so the ribbon overlaps
    // the panel's upper edge. It has to be drawn second.
    figure.stamp([&](cairo_t* c) { panel(c, {area.x + 3, area.y + 20, area.w - 6, area.h - 24}, 24, panelHue, {metal, 4}); });
    silkRibbon(figure, {area.x + 29, area.y + 3, area.w - 58, 42}, hue::red, *metal);
}

// Rays of light and golden branches, which lie behind the words when the player has won.
void triumph(cairo_t* c, const Area& area, Colour accent) {
    const Point middle = area.middle();
    const Colour light = mix(accent, 0xffd040, .7);
    // Finds a point on an ellipse that fits the area: reach 1 lies on the area's border, so angle
    // 0 with reach 1 is the middle of the right edge. Its name hides the gradient function, which
    // is why that is called as art::around below.
    const auto around = [&](double angle, double reach) { return middle + Point{std::cos(angle) * area.w / 2 * reach, std::sin(angle) * area.h / 2 * reach}; };
    Layer rays(c);
    cairo_save(rays);
    cairo_translate(rays, middle.x, middle.y);
    // Everything up to the restore is drawn as a circle of radius h / 2 and stretched sideways: h
    // / 2 times w / h is w / 2, so the light fills the whole area.
    cairo_scale(rays, area.w / area.h, 1);
    painted(disc({}, area.h / 2), art::around({}, area.h / 2, {{.4, light}, {.7, alpha(light, .7)}, {1, alpha(light, 0)}}))(rays);
    const Paint beam = art::around({}, area.h / 2, {{.4, white}, {.62, {0xfff4b0, .9}}, {.84, {0xffe070, 0}}});
    for (int ray = 0; ray < 20; ++ray) {
        // Twenty steps of pi / 10 make a full turn. Each ray is .14 wide at an interval of about
        // .31, which leaves gaps between them. The noise depends only on the ray's number, so the
        // lengths are the same in every drawing.
        const double angle = ray * pi / 10 + .05, reach = area.h / 2 * (.84 + .16 * noise(ray * 2.3, 4));
        painted(facet({Point{}, polar({}, angle - .07, reach), polar({}, angle + .07, reach)}), beam)(rays);
    }
    cairo_restore(rays);
    blur(rays, 1.2);
    rays.put(c);
    // The prize has a figure of its own, apart from the rays, so that the outline and the final
    // placing apply to the gold alone.
    Figure prize(c, area);
    for (const double side : {-1., 1.}) {
        // The stem starts below the middle and bends outwards and up. side mirrors it, so the left
        // and right branches come from the same numbers.
        const Line stem = placesAlong({{middle.x + side * 40, middle.y + 46}, {middle.x + side * 118, middle.y + 48}, {middle.x + side * 146, middle.y + 4},
            {middle.x + side * 132, middle.y - 56}}, 21);
        // The first and last points get no leaves. The direction of a leaf needs the next point,
        // so i + 1 must stay inside the line; written as a sum, the test also holds for an empty
        // line. Leaves shorten towards the tip, from 32 at the first point by 1 at each step.
        for (std::size_t i = 1; i + 1 < stem.size(); ++i)
            for (const double out : {-.75, .75})
                prize.add(matter::forged(metal::gold, 2), leaf(stem[i], polar(stem[i], angleOf(stem[i], stem[i + 1]) + out, 33 - double(i)), 8.5));
        // The stem follows its leaves, so it covers the points where they start.
        prize.add(matter::cast(metal::gold), wire(stem, 4));
        // The coin at 130 comes last and lies in front: with radius 18 it spans 112 to 148 and
        // overlaps both neighbours, which reach to 123 and from 136.
        for (const auto& [x, y, radius] : {std::tuple{150., 42., 14.}, {108., 56., 15.}, {130., 50., 18.}})
            prize.stamp([&, x = x, y = y, radius = radius](cairo_t* c) { coin(c, middle + Point{side * x, y}, radius); });
        prize.add(matter::forged(metal::gold, 5), star(middle + Point{side * 60, -76}, 5, 25, 13, side * .2));
    }
    prize.add(matter::forged(metal::gold, 6), star(middle + Point{0, -86}, 5, 34, 17));
    prize.outline({0x4a1c04, .8}, 1.2);
    place(c, prize.canvas, 3);
    // The seed is fixed, so the scatter of paper does not change from one drawing to the next.
    SeededRandom random(8);
    constexpr std::uint32_t paper[] = {0xff4a5c, 0x4ad86a, 0x4ab0ff, 0xffe04c, 0xff8ae0};
    for (int i = 0; i < 44; ++i) {
        // A reach of .72 to .97 keeps the centres of the pieces in a band near the border, away
        // from the middle where the words stand.
        const Point at = around(random.between(0, 2 * pi), random.between(.72, .97));
        // The plate is built around its own centre before it is turned. Half a turn is enough, as
        // a rectangle looks the same after that.
        painted(turned(plate(at.x - 5, at.y - 3, 10, 6, 1), at, random.between(0, pi)), paper[i % std::size(paper)])(c);
    }
}

// The light behind a winner's seat.
void winnersLight(cairo_t* c, const Area& area) {
    const Point middle = area.middle();
    cairo_translate(c, middle.x, middle.y);
    // Stretches a circle of height h to the full width, as in triumph. The shift and the stretch
    // are still set on the context when this function returns.
    cairo_scale(c, area.w / area.h, 1);
    const double reach = area.h / 2;
    painted(disc({}, reach), around({}, reach, {{0, {0xffffff, 1}}, {.55, {0xffe88a, .85}}, {.8, {0xffc840, .35}}, {1, {0xffb020, 0}}}))(c);
    // Even rays reach the border and odd ones only .86 of the way, so long and short rays
    // alternate.
    for (int ray = 0; ray < 20; ++ray)
        painted(leaf({}, polar({}, ray * pi / 10 + .08, reach * (ray % 2 ? .86 : 1)), 5), around({}, reach, {{.5, {0xffffff, .95}}, {1, {0xffe070, 0}}}))(c);
}

void addTableParts(Gallery& gallery, const Hue& panelHue, const TileLook& game) {
    // The drawings below copy this pointer, not the tones behind it, so the look passed as game
    // must live as long as the gallery. The panel hue and the accent are copied.
    const Tones* metal = &game.metal;
    const Colour accent = game.accent;
    using namespace multiplayer;
    // Registers a drawing under the picture's key and gives it an area that starts at 0, 0 and has
    // the wanted size. The drawings can thus measure from the area's edges.
    const auto add = [&](const Picture& picture, std::function<void(cairo_t*, const Area&)> draw) {
        gallery.add(picture.key, [draw](cairo_t* c, const Wanted& wanted) { draw(c, {0, 0, wanted.size.w, wanted.size.h}); });
    };
    add(seatPlate, [=](cairo_t* c, const Area& a) { panel(c, {a.x + 6, a.y + 4, a.w - 9, a.h - 9}, 26, panelHue, {metal, 2}, .95); });
    add(ownPlate, [=](cairo_t* c, const Area& a) {  // the player's own plate stands out, wherever the player sits
        // The light tone is the accent itself, while body and deep are blends of the panel's tones
        // with it, so the plate still matches the game.
        const Hue lit{accent, mix(panelHue.body, accent, .34), mix(panelHue.deep, accent, .2)};
        // The same inset as on the ordinary seat plate, so that both plates fill the same space
        // within their pictures.
        const Area ground{a.x + 6, a.y + 4, a.w - 9, a.h - 9};
        panel(c, ground, 26, lit, {metal, 2});
        drawn(plate(ground.grown(-1.6), 25), mix(accent, white, .35), 3.6)(c);
    });
    add(tablePanel, [=](cairo_t* c, const Area& a) {
        painted(plate(a.grown(-3), 24), down(0, a.h, {{0, mix(panelHue.body, panelHue.light, .16)}, {1, mix(panelHue.body, panelHue.deep, .45)}}))(c);
        drawn(plate(a.grown(-10), 18), alpha(panelHue.light, .4), 2)(c);
        Figure rim(c, a);
        rim.add(matter::cast(*metal), drawn(plate(a.grown(-4), 24), white, 5));
        rim.canvas.put(c);
    });
    add(tableTag, [=](cairo_t* c, const Area& a) {  // dark, since green and red sums must be readable on the tag
        const Area ground = a.grown(-1.5);
        painted(plate(ground, 10), down(0, a.h, {{0, alpha(mix(panelHue.deep, panelHue.body, .55), .94)}, {1, alpha(panelHue.deep * .7, .94)}}))(c);
        drawn(plate(ground, 10), down(0, a.h, {{0, toneAt(*metal, .9)}, {1, toneAt(*metal, .45)}}), 1.5)(c);
    });
    add(emptySeat, [=](cairo_t* c, const Area& a) {
        button(c, a.grown(-4), {.hue = hue::green, .metal = metal, .corner = 32, .sign = [&](cairo_t* c) { sign(c, glyph::plus, a.middle(), 16); }});
    });
    add(titleRibbon, [=](cairo_t* c, const Area& a) {
        Figure silk(c, a);
        silkRibbon(silk, {a.x + 30, a.y + 4, a.w - 60, 42}, hue::red, *metal);
        place(c, silk.canvas, 2);
    });
    add(incomeBoard, [=](cairo_t* c, const Area& a) {
        Figure board(c, a);
        resultBoard(board, a, panelHue, metal);
        place(c, board.canvas, 4);
    });
    add(triumphRays, [=](cairo_t* c, const Area& a) { triumph(c, a, accent); });
    add(winLight, [](cairo_t* c, const Area& a) { winnersLight(c, a); });
    add(clockBar, [=](cairo_t* c, const Area& a) { painted(plate(a.grown(-2), 4), down(2, a.h - 2, {{0, white}, {1, accent}}))(c); });
    add(clockTip, [=](cairo_t* c, const Area& a) {
        painted(disc(a.middle(), a.w / 2), fading(a.middle(), a.w / 2, accent))(c);
        painted(star(a.middle(), 6, a.w * .36, a.w * .12), white)(c);
    });
    add(alarmClock, [=](cairo_t* c, const Area& a) {
        Figure clock(c, a);
        // Bells and feet come before the case, which hides their inner ends. A foot starts about
        // 24 from the centre of the case, inside its radius of 29, and ends about 36 away, so only
        // its tip shows. All these places are fixed numbers, which do not follow the wanted size.
        clock.addPair(matter::cast(*metal), together({oval({18, 14}, 13, 8, -.7), wire("22,58 15,68", 5)}));
        clock.add(matter::cast(*metal), disc({36, 39}, 29));
        // The dial's radius of 24 leaves a metal ring of 5 around it.
        clock.add(matter::enamel, disc({36, 39}, 24), 0xb01c2c);
        clock.outline({0x200c08, .8});
        clock.canvas.put(c);
    });
    // Numbers start at 1, as guestFace expects. Each drawing keeps its own copy of the number.
    for (int number = 1; number <= faces; ++number)
        gallery.add(numbered(multiplayer::face.key, number), [=](cairo_t* c, const Wanted&) { guestFace(c, number, *metal); });
}

void addTableButtons(Gallery& gallery, const Tones* metal) {
    // Without a glyph this makes a plain button that has room for words. The glyph is kept as a
    // pointer, so it must outlive the gallery.
    const auto add = [&](const Art& art, Hue hue, const Drawing* glyph = nullptr) {
        gallery.addButton(art.key, [=](cairo_t* c, const Wanted& wanted, bool pressed) {
            // Leaves 3 free at each side, 2 above and 6 below. A wanted size of 60 by 60 gives a
            // button of 54 by 52, and with a glyph a corner of 26, half its height, so its ends
            // are round.
            const Area area{3, 2, wanted.size.w - 6, wanted.size.h - 8};
            Button face{.hue = hue, .pressed = pressed, .metal = metal, .corner = glyph ? area.h / 2 : 22};
            if (glyph) face.sign = [&](cairo_t* c) { sign(c, *glyph, area.middle(), area.h * .3); };
            button(c, area, face);
        });
    };
    // The hues are matched to hueButtons by position: green, red, blue. The two orders must stay
    // in step.
    for (int i = 0; const Hue& hue : {hue::green, hue::red, hue::blue}) add(multiplayer::hueButtons[i++], hue);
    add(multiplayer::backButton, hue::blue, &glyph::goBack);
    add(multiplayer::rulesButton, hue::blue, &glyph::info);
    add(multiplayer::settingButton, hue::blue, &glyph::gear);
}

void addTableCards(Gallery& gallery, const Hue& panelHue) {
    // The outline is 1 wide and inset by .5, so it lies wholly inside the picture. The corner is
    // 7% of the width and grows with the card.
    const auto edged = [](cairo_t* c, Size size) { drawn(plate(.5, .5, size.w - 1, size.h - 1, size.w * .07), {0x302820, .6}, 1)(c); };
    // The edge is drawn after the card, here and for the faces below, so that the card does not
    // cover it.
    gallery.add(multiplayer::cardBack.key, [=](cairo_t* c, const Wanted& wanted) { dealtBack(c, wanted.size.w, panelHue), edged(c, wanted.size); });
    // Each drawing copies the name, so it does not depend on the list after the loop. The card is
    // looked up only when it is drawn.
    for (const std::string& name : allCards())
        gallery.add(multiplayer::cardPicture(name),
                    [=](cairo_t* c, const Wanted& wanted) { heldCard(c, wanted.size.w, cardNamed(name)), edged(c, wanted.size); });
}

}  // namespace

// The game's look is settled first, and the pictures are then built from it. The companion's
// drawings keep a reference to spec, so spec must outlive the returned gallery.
Gallery multiplayerGallery(const multiplayer::MultiplayerSpec& spec) {
    // The result is used without a test, so the game's id must be present in tileLooks.
    const TileLook& tile = *std::ranges::find(tileLooks(), spec.id, &TileLook::id);
    const Colour base = tile.base;
    // The panel's hue starts as three tones of the tile's base colour. The dress function may
    // change it, along with the rest of the look.
    MultiplayerLook look{{mix(base, white, .5), base * .6, base * .2}, {}};
// Becomes one test for each listed game. #game turns the name into text, so a spec's id must be
// spelled exactly like the game's namespace.
#define EACH(game) if (spec.id == #game) game::dress(look);
#include "media/multiplayer/games.list"
#undef EACH

    Gallery gallery;
    // The scene is copied into the drawing, because look is local and ends with this function.
    gallery.add(spec.background, [scene = look.scene](cairo_t* c, const Wanted&) { scene(c); });
    // These calls must follow dress, since they take the panel's hue as the game left it.
    addTableParts(gallery, look.panelHue, tile);
    addTableButtons(gallery, &tile.metal);
    addTableCards(gallery, look.panelHue);
    gallery.addText(multiplayer::tableWords, wordsAsJson(look.words));
    // Each mood gets a picture of its own, under the key that the spec gives for it. Games without
    // a companion add none.
    for (const auto mood : tables::Onlooker::moods)
        if (look.companion)
            gallery.add(spec.companion.keyOf(mood), [mood, &spec, draw = look.companion](cairo_t* c, const Wanted& wanted) {
                const Spot at = spec.companion.place.at;
                // The companion is drawn in the table's coordinates. The shift moves its place to
                // the picture's corner: with a place at 100, 40, the table's point 100, 40 lands
                // on 0, 0. The figure's area starts at the same place for this reason.
                cairo_translate(c, -at.x, -at.y);
                Figure figure(c, Area{at.x, at.y, wanted.size.w, wanted.size.h});
                draw(figure, mood);
                place(c, figure.canvas, 3);
            });
    // Comes last, so a game's extra pictures are added to a gallery that already has the common
    // ones.
    if (look.more) look.more(gallery);
    return gallery;
}

}  // namespace art
