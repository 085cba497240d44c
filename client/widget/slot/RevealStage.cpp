/*
 * Runs a bonus scene from the hints over the picks to the result. `picksOf` prepares the list of
 * prizes, and `nextPrize` walks through it, whichever covers are touched. `goOn` is the turning
 * point: it either allows another pick or leads to `showRest`, which opens covers for the prizes
 * that weren't won, and then to `showResult`. A pick runs through `open`, `reveal` and `revealed`
 * back to `goOn`. Derived stages can replace the virtual steps, but each must call its `Done`, or
 * the scene stands still.
 */
#include "client/widget/slot/RevealStage.h"

#include "client/assets.h"
#include "client/global.h"
#include "engine/motion/Random.h"

#include <algorithm>
#include <numeric>

namespace {

constexpr double springSeconds = 0.35;

void springUp(Node& node, double from, double to) {
    node.scale(from);
    node.scope().clock().tween(node, springSeconds, {{Property::scaleX, to}, {Property::scaleY, to}},
                               {.ease = backOut});
}

}  // namespace

Picks picksOf(const slots::RevealSpec& spec, const slots::DrawResult& result) {
    if (std::ssize(result.prizes) >= spec.picks) {
        Money sum = 0;
        for (const slots::Prize& prize : std::span(result.prizes).first(std::size_t(spec.picks)))
            if (prize.kind == slots::winsMoney) sum += prize.value;
        // The list's own sum is compared only if the game has prizes of money; otherwise its
        // length is enough.
        if (!spec.kindOf(slots::winsMoney) || sum == result.bonusAmount) return {result.prizes, spec.picks};
    }
    Picks picks;
    for (const slots::PrizeKind& prize : spec.prizes) {
        const Money all = prize.kind == slots::winsGames   ? result.freeSpins
                          : prize.kind == slots::winsTimes ? result.multiplier
                          : prize.kind == slots::winsMoney ? result.bonusAmount
                                                           : 0;
        // The tally starts at `from`, so only the rest is dealt out. Example: 12 free games with a
        // `from` of 8 become one prize of 4, and the tally ends at 12.
        Money left = all - prize.from;
        // The player has read how many covers he may open. So money is dealt out to all that hold nothing else.
        int share = prize.kind == slots::winsMoney ? spec.picks - int(picks.prizes.size()) : 1;
        for (; left > 0; --share) {
            // Rounds up, so that the shares add up exactly. Example: 100 for three covers gives
            // 102 / 3 = 34, then 67 / 2 = 33, then 33. A small sum may run out before all covers
            // have a share.
            const Money value = (left + share - 1) / share;
            picks.prizes.push_back({std::string(prize.kind), value});
            left -= value;
        }
    }
    picks.won = int(picks.prizes.size());
    return picks;
}

RevealStage::RevealStage(const slots::RevealSpec& spec, Picks picks, Done done)
    : spec(spec), closed(spec.covers.size()), picks(std::move(picks)), done(std::move(done)) {
    y(playArea.y);
    putArt(*this, spec.back, {}).touchable(true);  // takes all touches, so that none reaches the game
    std::iota(closed.begin(), closed.end(), 0);
    addCovers();
    // Both lists keep the order of `spec.prizes`, because `tally` finds its entry by the index of
    // the kind. A kind without a place for its tally therefore gets a null, not a gap.
    for (const slots::PrizeKind& prize : spec.prizes) {
        tallies.push_back(prize.from);
        const bool shown = prize.tally.at.width > 0;
        tallyTexts.push_back(shown ? &put(*this, prize.tally, textFor(prize, prize.tallyForm, prize.from)) : nullptr);
    }
    hint = &make<Node>();
}

// Adds the covers. Those further down are nearer to the player, so they are drawn over the others.
void RevealStage::addCovers() {
    const AssetManager& pack = assets.gameAssetsManager;
    std::vector<int> order = closed;
    std::ranges::stable_sort(order, {}, [this](int cover) { return middleOf(cover).y; });
    // The buttons are made from top to bottom, but each is stored under its number in the record,
    // as `closed` and the callbacks use that number.
    covers.resize(order.size());
    for (const int number : order) {
        const slots::Cover& cover = spec.covers[std::size_t(number)];
        auto& button = make<PictureButton>(PictureButton::Pair{});
        auto& picture = button.make<Clip>(
            cover.look.ends_with('_') ? pack.frames(cover.look) : std::vector{pack.texture(cover.look)},
            spec.coverRate);
        picture.size(cover.at.width, cover.at.height);
        // A random first frame keeps the covers from moving in step. The bound is at least 1, even
        // for a clip without frames.
        picture.frame(randomBelow(std::max(1, picture.frames())));
        scope().clock().add(picture);
        button.at(cover.at.x, cover.at.y);
        button.tapped.connect(scope(), [this, number] { pick(number); });
        covers[std::size_t(number)] = {&button, &picture};
    }
    allowPicks(false);
    light(false);
}

void RevealStage::build() {
    begin(scope().once([this] { goOn(); }));
}

void RevealStage::begin(Done begun) {
    // Hints with a time come one after another, each cleared before the next. Those without a time
    // are put up together afterwards and stay until `goOn` finds no more picks.
    for (const slots::Hint& tip : spec.hints) {
        if (tip.seconds <= 0) continue;
        steps.then([this, &tip](Done shown) {
            putArt(*hint, tip.art, tip.at);
            scope().clock().after(tip.seconds, [this, shown] {
                hint->clear();
                shown();
            });
        });
    }
    steps.then([this, begun = std::move(begun)](Done over) {
        for (const slots::Hint& tip : spec.hints)
            if (tip.seconds <= 0) putArt(*hint, tip.art, tip.at);
        over();
        begun();
    });
}

Point RevealStage::middleOf(int cover) const {
    const Area& at = spec.covers[std::size_t(cover)].at;
    return {at.x + at.width / 2, at.y + at.height / 2};
}

// ---- picks

void RevealStage::allowPicks(bool on) {
    for (const int cover : closed) covers[std::size_t(cover)].button->touchable(on);
}

// Lights the closed covers, or dims them. They dim so slowly at first that a short wait can't be seen: the stage would
// otherwise flicker with each pick.
void RevealStage::light(bool on) {
    // `closed` is read anew at each update, so a cover that is opened during the tween is no
    // longer dimmed by it.
    const auto show = [this] {
        for (const int cover : closed) covers[std::size_t(cover)].button->tone({.brightness = -float(shade)});
    };
    if (on)
        scope().clock().tween(shade, 0.2, 0, {.update = show});
    else
        scope().clock().tween(shade, 0.8, 0.25, {.ease = sineIn, .update = show});
}

// An opened cover is only a picture, so it keeps no touches from the closed covers that it overlaps.
void RevealStage::markOpen(int cover) {
    std::erase(closed, cover);
    covers[std::size_t(cover)].button->touchable(false);
    pictureOf(cover).touchable(false);
}

void RevealStage::goOn() {
    // Example: with 3 won prizes in a list of 8, picks are allowed while `nextPrize` is 0, 1 or 2;
    // the other 5 are left to `showRest`.
    if (nextPrize < std::min(picks.won, int(picks.prizes.size())) && !closed.empty()) {
        light(true);
        return allowPicks(true);
    }
    hint->clear();
    steps.wait(spec.rest.after).then([this](Done over) {
        playEffect(spec.rest.sound);
        over();
        showRest();
    });
}

void RevealStage::pick(int cover) {
    // A tap counts only while the cover takes touches. Picks are blocked from here until `goOn`,
    // so two covers can't be opening at once.
    if (!covers[std::size_t(cover)].button->touchable()) return;
    markOpen(cover);
    // The cover has left `closed`, so `light` won't change its tone any more, and a rest of the
    // dimming would stay on it.
    covers[std::size_t(cover)].button->tone({});
    allowPicks(false);
    open(cover, ++picksMade, scope().once([this, cover] {
        // Never null here: `goOn` allows a pick only while the list still holds a prize.
        const slots::Prize& prize = *reveal(cover);
        light(false);  // unless the player can pick again at once
        revealed(prize, scope().once([this] { goOn(); }));
    }));
}

void RevealStage::open(int cover, int, Done opened) {
    Clip& picture = pictureOf(cover);
    const slots::Cover& look = spec.covers[std::size_t(cover)];
    if (look.opened.empty()) {
        picture.pause();
    } else {
        picture.frames(assets.gameAssetsManager.frames(look.opened));
        picture.frame(0);
        picture.rate(spec.opening.rate);
        picture.loops(false);
    }
    playOver(cover, spec.opening, std::move(opened));
}

Node& RevealStage::playOver(int cover, const slots::Opening& opening, Done over) {
    playEffect(opening.sound);
    auto& holder = make<Node>();
    // The holder's origin is the cover's middle, and the clip is shifted by half its size.
    // Example: a clip of 200 by 100 without an offset lies at -100, -50.
    holder.at(middleOf(cover).x, middleOf(cover).y);
    const auto [width, height] = opening.size;
    auto frames = opening.clip.empty() ? std::vector<Texture>{} : assets.gameAssetsManager.frames(opening.clip);
    auto& clip = holder.make<Clip>(std::move(frames), opening.rate);
    clip.size(width, height);
    clip.at(opening.at.x - width / 2, opening.at.y - height / 2);
    clip.loops(false);
    holder.touchable(false);
    scope().clock().add(clip);
    clip.complete.connect(clip.scope(), [&holder, over = std::move(over)] {
        holder.dispose();
        over();
    });
    return holder;
}

void RevealStage::revealed(const slots::Prize&, Done over) { over(); }

// ---- prizes

const slots::Prize* RevealStage::reveal(int cover, bool won) {
    // After a pick the cover is already marked, and marking it again changes nothing. `showRest`
    // comes here directly and needs it.
    markOpen(cover);
    if (nextPrize >= std::ssize(picks.prizes)) return nullptr;
    const slots::Prize& prize = picks.prizes[std::size_t(nextPrize++)];
    if (won) tally(prize);
    showPrize(cover, prize, won);
    return &prize;
}

void RevealStage::tally(const slots::Prize& prize) {
    const slots::PrizeKind* kind = spec.kindOf(prize.kind);
    if (!kind) return;
    playEffect(kind->sound);
    // `kindOf` returns a pointer into `spec.prizes`, so the distance from its start is the index
    // of the tally.
    const auto index = std::size_t(kind - spec.prizes.data());
    tallies[index] += prize.value;
    if (!tallyTexts[index]) return;
    tallyTexts[index]->text(textFor(*kind, kind->tallyForm, tallies[index]));
    shrinkToBox(*tallyTexts[index]);
}

std::string RevealStage::textFor(const slots::PrizeKind& kind, Name form, Money value) const {
    if (kind.kind == slots::winsMoney) return shownMoney(value);
    // The limit also keeps the value within an int: 12,000 is shown as 9,999.
    return numbered(form, int(std::min<Money>(value, 9'999)));
}

void RevealStage::showPrize(int cover, const slots::Prize& prize, bool won) {
    const slots::PrizeKind* kind = spec.kindOf(prize.kind);
    if (!kind) return;
    const slots::Cover& place = spec.covers[std::size_t(cover)];
    auto& sign = make<Node>();
    sign.at(middleOf(cover).x + place.prizeAt.x, middleOf(cover).y + place.prizeAt.y);
    sign.touchable(false);

    const Art& art = won || kind->missed.key.empty() ? kind->picture : kind->missed;
    // A key with '#' means one picture per value, and `values` lists those that exist. Example:
    // with pictures for 5 and 10, a prize of 7 gets no picture and is written as text. A picture
    // without '#' doesn't tell the value, so the text is added to it.
    const bool ofValue = art.key.find('#') != art.key.npos;
    const bool drawn = ofValue ? std::ranges::count(kind->values, prize.value) > 0 : !art.key.empty();
    if (drawn)
        putArt(sign, {numbered(art.key, int(prize.value)), art.width, art.height},
               {-art.width / 2.0, -art.height / 2.0});
    if (!(ofValue && drawn) && !kind->form.empty())
        shrinkToBox(put(sign, spec.number, textFor(*kind, kind->form, prize.value)));

    sign.alpha(won ? 1 : spec.rest.prizeAlpha);
    springUp(sign, won ? 0.2 : 0.7 * place.prizeScale, place.prizeScale);
}

// ---- the end

void RevealStage::showRest() {
    while (!closed.empty() && nextPrize < std::ssize(picks.prizes)) {
        const int cover = closed.front();
        reveal(cover, false);
        // The fade lasts at least as long as the sign's spring, even if all covers open at once.
        scope().clock().tween(pictureOf(cover), std::max(spec.rest.each, springSeconds),
                              {{Property::alpha, spec.rest.coverAlpha}});
        // Without a delay the loop opens all covers now. With one, it opens a single cover and the
        // timer calls this method for the next.
        if (spec.rest.each <= 0) continue;
        scope().clock().after(spec.rest.each, [this] { showRest(); });
        return;
    }
    const auto finish = [this] {
        dispose();
        done();
    };
    scope().clock().after(spec.result.after, [this, finish] { showResult(scope().once(finish)); });
}

void RevealStage::showResult(Done over) {
    const slots::RevealSpec::Result& result = spec.result;
    playEffect(result.sound);
    // Without a panel there is no veil and no spring; the results and the button then stand
    // directly on the scene, in its own coordinates.
    const bool panelled = !result.panel.key.empty();
    if (panelled) {
        putVeil(*this);
        putGlory(*this);
    }
    auto& panel = make<Node>();
    if (panelled) {
        putArt(panel, result.panel, {});
        // With the pivot in the middle, the panel springs up around its centre and not from a
        // corner.
        panel.pivot(result.panel.width / 2.0, result.panel.height / 2.0);
        panel.at(result.middle.x, result.middle.y);
        springUp(panel, 0.6, 1);
    }
    putResults(panel);
    putButton(panel, result.button, result.buttonAt).tapped.connect(scope(), std::move(over));
    if (panelled) putCheerers(*this);
}

void RevealStage::putResults(Node& panel) const {
    for (std::size_t i = 0; i < tallies.size(); ++i) {
        const slots::PrizeKind& kind = spec.prizes[i];
        if (kind.result.at.width > 0) shrinkToBox(put(panel, kind.result, textFor(kind, kind.resultForm, tallies[i])));
    }
}
