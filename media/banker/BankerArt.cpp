/*
 * Builds the gallery for one game against the banker: first the pictures that these games share,
 * drawn with the game's look, then the game's own. The list of games is read twice through the
 * macro EACH, once to declare each game's functions and once to pick the game whose name equals
 * `spec.id`; for an id that isn't listed, nothing is added. The buttons' words and hues come from
 * one table.
 */
#include "media/banker/BankerArt.h"

#include "media/paint/Words.h"
#include "media/parts/Buttons.h"
#include "media/tables/PrizeHall.h"

namespace art {

const Texts wonWord{"WIN", "赢", "THẮNG", "MENANG", "ชนะ"}, lostWord{"LOSE", "输", "THUA", "KALAH", "แพ้"},
    pushWord{"PUSH", "和", "HÒA", "SERI", "เสมอ"};

#define EACH(game) namespace game { const TableLook& look(); void addOwn(Gallery&, const banker::BankerSpec&); }
#include "media/banker/games.list"
#undef EACH

namespace {

struct ButtonStyle {
    Hue hue;
    // The key of the button's word in the client's language file; null: `words` contains the word.
    const char* key = nullptr;
    Texts words = {};
};

const ButtonStyle& styleOf(banker::ButtonAct act) {
    using enum banker::ButtonAct;
    // In `act::start` only namespaces and types are looked up before the colons, so the parameter
    // `act` doesn't hide that name.
    static const std::map<banker::ButtonAct, ButtonStyle> styles{
        {deal, {act::start, "deal"}},
        {clear, {act::clear, "clear"}},
        {rebet, {act::again, "rebet"}},
        {newGame, {act::start, "newgame"}},
        {hit, {.hue = act::start, .words = {"HIT", "要牌", "RÚT", "TAMBAH", "จั่ว"}}},
        {stand, {.hue = act::stop, .words = {"STAND", "停牌", "DỪNG", "TAHAN", "อยู่"}}},
        {doubleDown, {.hue = act::twice, .words = {"DOUBLE", "加倍", "GẤP ĐÔI", "GANDA", "ดับเบิล"}}},
        {split, {.hue = hue::violet, .words = {"SPLIT", "分牌", "TÁCH", "PISAH", "แยกไพ่"}}},
        {insure, {.hue = hue::teal, .words = {"INSURANCE", "保险", "BẢO HIỂM", "ASURANSI", "ประกัน"}}},
        {call, {.hue = act::start, .words = {"CALL", "跟注", "THEO", "IKUT", "สู้"}}},
        {fold, {.hue = act::stop, .words = {"FOLD", "弃牌", "BỎ", "MUNDUR", "หมอบ"}}},
        {ready, {.hue = act::start, .words = {"READY", "确定", "XONG", "SIAP", "พร้อม"}}}};
    // Throws std::out_of_range for an action without an entry.
    return styles.at(act);
}

void addShared(Gallery& gallery, const banker::BankerSpec& spec, const TableLook& look) {
    addChips(gallery);
    addPrizeHall(gallery, look.cloth, std::holds_alternative<banker::DominoSpec>(spec.game) ? dominoProps : cardProps);
    addGuideButtons(gallery, spec.guide, look);
    // The drawing keeps a reference, so look() must return an object that outlives the gallery.
    gallery.add(banker::frame.key, [&look](cairo_t* c, const Wanted& wanted) {
        panel(c, {.5, .5, wanted.size.w - 1, wanted.size.h - 1}, 7, look.panelHue(), look.rim(2));
    });
}

}  // namespace

std::string wordOf(banker::ButtonAct act, std::string_view language) {
    const ButtonStyle& style = styleOf(act);
    return style.key ? wordsOf(style.key, language).text : in(style.words, language);
}

const Hue& hueOf(banker::ButtonAct act) { return styleOf(act).hue; }

Gallery bankerGallery(const banker::BankerSpec& spec) {
    Gallery gallery;
// The comma puts both calls under the `if`.
#define EACH(game) if (spec.id == #game) addShared(gallery, spec, game::look()), game::addOwn(gallery, spec);
#include "media/banker/games.list"
#undef EACH
    return gallery;
}

}  // namespace art
