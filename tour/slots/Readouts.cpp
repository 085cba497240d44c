#include "tour/slots/Readouts.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "records/skins/BrandSkins.h"
#include "tour/slots/SlotJudge.h"

#include <algorithm>

namespace {

template <class Kind>
const Kind* childOf(const Slot& slot) {
    for (const auto& child : slot.children())
        if (const auto* found = dynamic_cast<const Kind*>(child.get())) return found;
    return nullptr;
}

const Text& balanceIn(const game_header& header) {
    const Area& place = Enviroment::brand().skins->header->balance.at;
    for (const auto& child : header.children())
        if (const auto* text = dynamic_cast<const Text*>(child.get()); text && text->x() == place.x) return *text;
    throw std::runtime_error("the header tells no balance");
}

}  // namespace

Readouts::Readouts(const Visit& visit, const Slot& slot, const SlotBet& bet, Money before, Money paid)
    : visit(visit),
      slot(slot),
      field(slot.playfield()),
      bet(bet),
      least(before - bet.total),
      paid(paid),
      balance(balanceIn(*childOf<game_header>(slot))),
      named(*childOf<PayLineBox>(slot)),
      owned(least) {}

void Readouts::watch(const Json* shown) {
    landed = landed || shown;
    watchBet();
    watchBalance();
    if (shown) watchNamedLine(*shown);
}

// Its texts, in the order of the bar: the lines, where they can be chosen, the stake on one, the whole bet, the win.
void Readouts::watchBet() const {
    const auto texts = textsIn(field.bar);
    std::vector<std::string> expected{visit.world.written(bet.stake), visit.world.written(bet.total), texts.back()};
    if (has(field.spec, slots::Role::lineCount)) expected.insert(expected.begin(), std::to_string(bet.lines));
    must(texts == expected, "the bar tells another bet: " + spaced(texts) + " instead of " + spaced(expected));
}

// It grows from the rest that the stake has left to what the round has paid, and not before the reels have told.
void Readouts::watchBalance() {
    const std::string& text = balance.text();
    if (text == lastBalance) return;
    const Money now = amountIn(text);
    must(text == visit.world.written(now), "the balance reads " + text);
    must(now >= owned && now <= (landed ? least + paid : least), "the balance goes to " + text);
    owned = now;
    lastBalance = text;
}

// It stands there while that line alone is drawn, and its symbols are marked.
void Readouts::watchNamedLine(const Json& shown) {
    if (!named.visible()) return lastNamed.clear();
    const auto texts = textsIn(named);
    if (texts == lastNamed) return;
    if (lastNamed.empty()) wins = shown.at("paylinedata");  // they go on until the reels turn again
    lastNamed = texts;
    const auto isNamed = [&](const Json& win) {
        const int line = win.value("paylinenumber", 0);
        const Money amount = win.at("paylineamt");
        const bool counted =
            line > 0 ? texts.front() == langText("lines") + " " + std::to_string(line) : amountIn(texts.front()) == 0;
        return counted && texts.back() == (amount > 0 ? visit.world.written(amount) : "") && drawsOnly(line);
    };
    must(std::any_of(wins.begin(), wins.end(), isNamed), "a line is named that hasn't won so: " + spaced(texts));
}

bool Readouts::drawsOnly(int line) const {
    const slots::Text picture = field.spec.lines.picture;
    for (int other = 1; !picture.empty() && other <= field.spec.lines.count; ++other)
        if (other != line && showsPicture(slot, assets.gameAssetsManager.texture(numbered(picture, other))))
            return false;
    return true;
}

void Readouts::watchFree(Money left, Money before) {
    const auto* view = childOf<FreeView>(slot);
    if (!view) return;
    const slots::FreeSpec& free = field.spec.free;
    const bool stands = free.bar.picture.key.empty();
    const auto same = [&](const Caption& place, const std::string& told, const std::string& what) {
        const std::string seen = textAt(*view, place.at);
        must(seen.empty() || seen == told, what + " read " + seen + " instead of " + told);
    };
    same(stands ? free.counter.games.number : free.bar.games, std::to_string(left), "the free games that are left");
    if (!stands) same(free.bar.win, visit.world.written(before), "the winnings of the free games");
    for (const slots::Cue& cue : field.spec.cues)
        must(cue.event != slots::Event::freeMusic || !cue.music || assets.soundManager.isBgSndPlaying(cue.sound),
             "free games are played without their music");
}
