#include "client/widget/slot/AwardSign.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"

#include <algorithm>

AwardSign::AwardSign(const Playfield& field, FreeGames& freeGames, const slots::AwardSpec& spec,
                     std::string_view symbol, Money amount)
    : field(field),
      freeGames(freeGames),
      spec(spec),
      amount(amount),
      text(put(*this, spec.amount, shownMoney(amount))) {
    touchable(false);
    const Point middle{spec.middle.x, spec.middle.y};
    if (spec.glow) putAround(*this, spec.glow, middle);
    // One that the server pays without a picture of its own still shows its amount.
    const auto picture = std::ranges::find(spec.pictures, symbol, &std::pair<slots::Text, slots::Text>::first);
    if (picture != spec.pictures.end()) {
        const slots::Text name = picture->second;
        if (name.ends_with('_'))
            putAround(*this, ClipArt{name, Media::Game, spec.rate, spec.size}, middle);
        else
            putAround(*this, Art{name, int(spec.size.width), int(spec.size.height)}, middle);
    }
    text.raise();
}

void AwardSign::pay(Done done) {
    if (field.round.inFree)
        freeGames.won(amount);
    else
        field.bar.win(amount);
    const auto counted = [this, done = std::move(done)] {
        scope().motion().after(spec.after, [this, done] {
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
    const auto left = [this](Money left) {
        field.bar.win(left);
        text.text(shownMoney(left));
    };
    field.till.pay(amount, field.spec.counts.win.step(amount), left, [this, counted = std::move(counted)] {
        if (!field.round.gathers) field.till.settle();  // free games that it brings are still hidden
        counted();
    });
}
