#include "client/widget/slot/AwardSign.h"

#include "client/widget/slot/parts.h"

#include <algorithm>

AwardSign::AwardSign(const Playfield& field, FreeGames& freeGames, const slots::AwardSpec& spec,
                     std::string_view symbol, Money amount)
    : field(field),
      freeGames(freeGames),
      spec(spec),
      amount(amount),
      text(put(*this, spec.amount, shownMoney(amount))),
      title(freeGames.logo() && freeGames.logo()->visible() ? freeGames.logo() : nullptr) {
    touchable(false);
    if (title) title->visible(false);
    for (const auto& [clip, middle, once] : spec.lights) putAround(*this, clip, {middle.x, middle.y}).loops(!once);
    const auto picture = std::ranges::find_if(
        spec.pictures, [&](const auto& each) { return each.first == symbol || each.first.empty(); });
    if (picture != spec.pictures.end())
        putAround(*this, Art{picture->second, int(spec.size.width), int(spec.size.height)},
                  {spec.middle.x, spec.middle.y});
    const auto kind = std::ranges::find(field.spec.symbols, symbol, &slots::Symbol::code);
    if (spec.symbol.width > 0) put(*this, {kind->clip, Media::Game, kind->rate}, spec.symbol, scope().motion());
    text.raise();
}

void AwardSign::pay(Done done) {
    const auto counted = [this, done = std::move(done)] {
        scope().motion().after(spec.after, [this, done] {
            if (title) title->visible(true);
            dispose();
            done();
        });
    };
    scope().motion().after(spec.before, [this, counted] { count(counted); });
}

void AwardSign::count(Done counted) {
    if (field.round.inFree) {
        total.start();
        return freeGames.fill(std::move(counted));
    }
    const auto show = [this](Money left) {
        field.bar.win(left);
        text.text(shownMoney(left));
    };
    field.till.pay(amount, field.spec.counts.win.step(amount), show, [this, counted = std::move(counted)] {
        if (!field.round.gathers) field.till.settle();  // free games that it brings are still hidden
        counted();
    });
}
