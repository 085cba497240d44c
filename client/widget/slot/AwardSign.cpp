/*
 * Shows an award on a sign and pays it in a chain: a wait, the count, a second wait, then the end
 * of the sign. In normal play the money counter reports each remaining amount to the sign. In free
 * games their total is filled instead, and a timer copies its progress into the text. The title
 * hidden by the constructor comes back only at the end of `pay`.
 */
#include "client/widget/slot/AwardSign.h"

#include "client/widget/slot/parts.h"

#include <algorithm>

AwardSign::AwardSign(const Playfield& field, FreeGames& freeGames, const slots::AwardSpec& spec,
                     std::string_view symbol, Money amount)
    : field(field),
      freeGames(freeGames),
      spec(spec),
      amount(amount),
      text(put(*this, spec.amount)),
      title(freeGames.logo() && freeGames.logo()->visible() ? freeGames.logo() : nullptr) {
    touchable(false);
    showAmount(amount);
    if (title) title->visible(false);
    shine(make<Node>(), true);
    // The first match counts. An entry with an empty symbol fits any award, so it must come after
    // those for particular symbols.
    const auto picture = std::ranges::find_if(
        spec.pictures, [&](const auto& each) { return each.first == symbol || each.first.empty(); });
    if (picture != spec.pictures.end())
        putCentred(*this, Art{picture->second, int(spec.size.width), int(spec.size.height)},
                   {spec.middle.x, spec.middle.y});
    const auto kind = std::ranges::find(field.spec.symbols, symbol, &slots::Symbol::code);
    if (spec.symbol.width > 0) put(*this, {kind->clip, Media::Game, kind->rate}, spec.symbol, scope().clock());
    // The text was created first, in the initialiser list, and would otherwise lie beneath the
    // lights and pictures.
    text.raise();
}

// Adds the sign's lights. Those that shine only once come first. When the last of them is over, the other lights take
// their place.
void AwardSign::shine(Node& lightLayer, bool once) {
    // Ends up as the last matching light in the record's order, however long the others run. When
    // it completes, the whole layer is cleared.
    Clip* last = nullptr;
    for (const slots::AwardSpec::Light& light : spec.lights) {
        if (light.once != once) continue;
        last = &putCentred(lightLayer, light.clip, {light.middle.x, light.middle.y});
        last->loops(!once);
    }
    if (!once) return;
    if (!last) return shine(lightLayer, false);
    last->complete.connect(last->scope(), [this, &lightLayer] {
        lightLayer.clear();
        shine(lightLayer, false);
    });
}

void AwardSign::showAmount(Money shown) { showFitted(text, spec.amount, shownMoney(shown)); }

void AwardSign::pay(Done done) {
    const auto counted = [this, done = std::move(done)] {
        scope().clock().after(spec.after, [this, done] {
            if (title) title->visible(true);
            dispose();
            done();
        });
    };
    // `done` is called last, when the title is back and the sign is disposed of.
    scope().clock().after(spec.before, [this, counted] { count(counted); });
}

void AwardSign::count(Done counted) {
    if (field.round.inFree) {
        // The timer isn't stopped when the count ends, so the text goes on following the total
        // until the sign disappears.
        textTimer.start();
        return freeGames.fillTotal(std::move(counted));
    }
    const auto show = [this](Money remaining) {
        field.bar.win(remaining);
        showAmount(remaining);
    };
    field.moneyCounter.pay(amount, field.spec.counts.win.step(amount), show, std::move(counted));
}
