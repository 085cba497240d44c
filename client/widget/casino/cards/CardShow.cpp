/*
 * Plays a round of cards as queued steps, each of which passes control on by calling `next`.
 * beginRound deals the cards face down, unless the spec deals after the bets; then reveal deals
 * them first. revealAll gives the cards their faces and queues the reveals, and follow shows the
 * winner, removes the cards and clears the table. Dealing, reveals and result share currentCards,
 * which is filled while the steps run and emptied by clearTable. News about the shoe is kept from
 * one result for the next beginRound.
 */
#include "client/widget/casino/cards/CardShow.h"

#include "client/widget/cards/ShoeCut.h"
#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"
#include "records/Cards.h"

#include <cmath>

namespace tables {

namespace {

constexpr double cardMove = 0.5;  // seconds
constexpr Spot fromShoe{480, 0}, toDiscard{440, -100}, betweenHands{480, 220};
constexpr Halo dropShadow{0x000000, 1};
constexpr double gloomAlpha = 0.25, gloomSeconds = 0.5;  // the darkness while a winner is shown

// Adds a shade that darkens the table, but not the cards that are raised above it.
Node& putShade(Node& into) {
    constexpr double dark = 0.6;
    auto& shade = into.make<Quad>(belowHeader.width, belowHeader.height - cardBar.size.height, 0x000000);
    shade.at(belowHeader.x, belowHeader.y);
    shade.touchable(false);
    shade.alpha(0);
    shade.scope().clock().tween(shade, gloomSeconds, {{Property::alpha, dark}});
    return shade;
}

// Disposes of the shade once it is transparent, so a caller must drop its reference after this
// call.
void fadeAway(Node& shade) {
    shade.scope().clock().tween(shade, gloomSeconds, {{Property::alpha, 0}}, {.done = [&shade] { shade.dispose(); }});
}

// Returns the height of the part of the table that is darkened in one piece. If the areas are printed on the cloth,
// this part ends above them, since each area is darkened by itself.
double dimmedHeight(const TableSpec& table) {
    // Needs at least one row of areas. The height is counted from belowHeader.y, because the gloom
    // begins there.
    const AreaRow& first = table.areas.front();
    return first.ground.art.key.empty() ? first.box.y - belowHeader.y : belowHeader.height;
}

void putEmblems(Node& marks, const CardSpec& spec) {
    for (const Placed& emblem : spec.emblems) put(marks, emblem);
    if (!spec.ruleLine.key.empty()) shrinkToBox(put(marks, spec.ruleLine));
}

}  // namespace

// Members are initialised in the order of the header, so cardPool exists when `steps` takes its
// scope. The nodes are made inside the nodes of `place`, and this class keeps references to them.
CardShow::CardShow(const CardSpec& spec, ShowPlace place)
    : spec(spec),
      cardPool(place.front.make<Node>()),
      banner(place.areas.sign.make<Node>()),
      above(place.extraButtons),
      history(place.history),
      display(place.display),
      steps(cardPool.scope()),
      areas(place.areas),
      gloom(place.marks.make<Quad>(belowHeader.width, dimmedHeight(place.table), 0x000000)),
      rays(place.marks.make<Node>()),
      shoe(place.setup.shoe) {
    gloom.at(belowHeader.x, belowHeader.y);
    gloom.alpha(0);
    putEmblems(place.marks, spec);
    for (const Onlooker& who : spec.onlookers) onlookers.push_back(&place.marks.make<OnlookerFigure>(who));
    banner.at(betweenHands.x, betweenHands.y);
    place.bar.tapped.connect(cardPool.scope(), [this, &bar = place.bar](ButtonAct act) {
        if (act != ButtonAct::automatic) return;
        // revealAll reads autoMode once, when it queues the reveals, so a tap after that counts
        // from the next round.
        autoMode = !autoMode;
        bar.light(act, autoMode);
        clickSound();
    });
}

// ---- dealing

void CardShow::beginRound(Done done) {
    // Such a table deals its cards in `reveal`, so there is nothing to wait for here.
    if (spec.dealsAfterBets) return done();
    steps.wait(0.5);
    announceShoe();
    dealFaceDown();
    // `next` ends this step before `done` runs, since `done` may lead to calls that put new steps
    // into the same queue.
    steps.then([done = std::move(done)](Done next) { next(), done(); });
}

void CardShow::dealFaceDown() {
    // Both sides must have the same number of first cards, since side 0 gives the number for both.
    // The deal alternates: with two cards each, i = 0, 1, 2, 3 gives side 0 place 0, side 1 place
    // 0, side 0 place 1, side 1 place 1.
    const std::size_t cards = 2 * spec.sides[0].first.size();
    for (std::size_t i = 0; i < cards; ++i)
        steps.then([this, i, last = i + 1 == cards](Done landed) {
            spawnCard(i % 2, spec.sides[i % 2].first[i / 2]).createBack();
            Clock& clock = cardPool.scope().clock();
            // The history opens while the last card is still on its way, 0.3 seconds into a move
            // of 0.5.
            if (last && !spec.dealsAfterBets) clock.after(0.3, [this] { history.open(); });
            clock.after(cardMove, std::move(landed));
        });
}

void CardShow::announceShoe() {
    // The exchange empties `shoe`, so the news is shown once and isn't repeated if a refused round
    // is dealt again. If both kinds of news are present, the cutoff card takes precedence.
    const ShoeNews news = std::exchange(shoe, {});
    if (!news.cutoffcard.empty()) {
        steps.then([this, news](Done next) {
            Node& shade = putShade(above);
            above.make<ShoeCut>(news.cutoffcard, spec.flipSound, [&shade, next = std::move(next)] {
                fadeAway(shade);
                next();
            });
        });
    } else if (news.blackCard) {
        steps.then([this](Done next) {
            // The black card goes into cardPool but not into currentCards, so no reveal touches
            // it, yet removeCards and clearTable take it away with the others.
            auto& card = cardPool.make<Card>();
            card.createBlackCard();
            card.at(fromShoe.x, -blackCard.height);
            moveToTable(card, betweenHands);
            next();
        });
        // The step above ends as soon as the move has begun, so this wait covers the move of 0.5
        // seconds and leaves 0.3 to see the card.
        steps.wait(0.8);
    }
}

// Appends the card to its side, so the order in currentCards matches the order of the codes in
// Hands. The card has neither back nor face yet; the caller adds one.
Card& CardShow::spawnCard(std::size_t side, const CardPlace& place) {
    auto& card = cardPool.make<Card>(spec.flipSound);
    card.at(fromShoe.x, fromShoe.y);
    currentCards[side].push_back({&card, place});
    moveToTable(card, place.table);
    return card;
}

void CardShow::dealThird(std::size_t side, const std::string& code) {
    for (OnlookerFigure* onlooker : onlookers) onlooker->makeWay();
    // This loop must run before spawnCard adds the third card, which would otherwise be pushed
    // aside as well. The target is counted from the card's fixed place, not from where it is now.
    for (const auto& [card, place] : currentCards[side])
        card->scope().clock().tween(*card, cardMove, {{Property::x, place.table.x + spec.sides[side].roomForThird}});
    spawnCard(side, spec.sides[side].third).createCard(code);
}

// Moves a card to its place on the table. There it is smaller and a little flatter, so that it seems to lie on the
// cloth.
void CardShow::moveToTable(Card& card, Spot to) {
    playSound(spec.moveSound);
    card.scope().clock().tween(
        card, cardMove, {{Property::x, to.x}, {Property::y, to.y}, {Property::scaleX, 0.9}, {Property::scaleY, 0.85}},
        {.done = [&card] { card.halo(dropShadow); }});
}

void CardShow::refused(Done done) {
    if (!spec.redeals) return done();
    // The old cards must go first, since dealing appends to currentCards, and the new faces would
    // be given to the old cards.
    clearTable();
    beginRound(std::move(done));
}

// ---- revealing

void CardShow::reveal(const DrawResult& drawn, Done done) {
    if (!spec.dealsAfterBets) return revealAll(drawn, std::move(done));
    dealFaceDown();
    // revealAll reads currentCards at once, but the cards get there only as the dealing steps run,
    // so the call is queued behind them. `drawn` is copied because the step may run after this
    // call has returned.
    steps.then([this, drawn, done = std::move(done)](Done next) { revealAll(drawn, done), next(); });
}

void CardShow::revealAll(const DrawResult& drawn, Done done) {
    const auto& hands = std::get<Hands>(drawn.result);
    shoe = hands.shoe;
    // Only cards on the table get their faces here, and each needs a code. A side may have one
    // code more, for its third card, which dealThird uses later.
    for (const std::size_t side : {0u, 1u})
        for (std::size_t i = 0; const Dealt& dealt : currentCards[side]) dealt.card->createCard(hands.cards[side][i++]);

    for (const Reveal& one : revealOrder(spec, drawn.staked, autoMode, hands)) {
        if (one.third) {
            steps.then(
                [this, one, code = hands.cards[one.side].back()](Done next) { dealThird(one.side, code), next(); });
            // dealThird starts the move and its step ends at once, so the queue waits here until
            // the card has landed.
            steps.wait(cardMove);
        }
        steps.wait(0.2).then([this, one](Done shown) { show(one, std::move(shown)); });
    }
    steps.then([done = std::move(done)](Done next) { next(), done(); });
}

void CardShow::show(const Reveal& one, Done done) {
    const auto& hand = currentCards[one.side];
    // A third card is the last of its hand. For the first cards the whole hand is right, since
    // third cards are dealt after both sides' first cards have been shown.
    const std::vector<Dealt> cards(one.third ? hand.end() - 1 : hand.begin(), hand.end());
    if (one.squeezed) return letSqueeze(cards, one.third ? spec.squeeze.third : spec.squeeze.first, std::move(done));
    for (const Dealt& dealt : cards) dealt.card->flipCard();
    cardPool.scope().clock().after(one.third ? spec.sides[one.side].afterThird : 0.5, std::move(done));
}

// Lets the player open the cards for `seconds`; 0: without a limit. Then all cards go back to the table together.
void CardShow::letSqueeze(const std::vector<Dealt>& cards, int seconds, Done done) {
    if (seconds > 0)
        display->startCardTimer(seconds, [cards] {
            for (const Dealt& dealt : cards) dealt.card->takeBack();
        });
    Node& shade = putShade(cardPool);
    // Each card gets its own copy of this function, so the count is shared through a pointer. With
    // two cards, the first to be opened lowers it from 2 to 1 and returns; the second reaches 0
    // and sends both back. `cards` is copied because the caller's list is gone by then.
    const auto previewOpened = [this, cards, done, &shade, covered = std::make_shared<std::size_t>(cards.size())] {
        if (--*covered > 0) return;
        fadeAway(shade);
        if (display) display->stopCardTimer();
        for (const auto& [card, place] : cards) {
            moveToTable(*card, place.table);
            card->straighten();
        }
        cardPool.scope().clock().after(cardMove, done);
    };
    for (const auto& [card, place] : cards) {
        playSound(spec.moveSound);
        // Takes away the shadow that moveToTable gave the card when it landed; the move back to
        // the table adds it again.
        card->halo({});
        card->raise();
        const auto [x, y] = place.preview;
        card->scope().clock().tween(
            *card, cardMove, {{Property::x, x}, {Property::y, y}, {Property::scaleX, 1.8}, {Property::scaleY, 1.8}});
        card->handOver(previewOpened);
    }
}

// ---- the result

const Winner* CardShow::winnerOf(const DrawResult& drawn) const {
    const auto found = std::ranges::find(spec.winners, std::get<Hands>(drawn.result).winner, &Winner::id);
    return found == spec.winners.end() ? nullptr : &*found;
}

double CardShow::lengthOf(StepAct act, const DrawResult& drawn) const {
    const Winner* winner = winnerOf(drawn);
    // The announcement lasts as long as the winner's sound. Other steps, and a winner that isn't
    // in the record, give 0.
    return act == StepAct::showWinners && winner ? secondsOf(winner->sound) : 0;
}

void CardShow::follow(StepAct act, const DrawResult& drawn) {
    if (act == StepAct::showWinners) showWinners(drawn);
    if (act == StepAct::removeCards) removeCards();
    if (act == StepAct::resetGame) clearTable();
}

void CardShow::showMoods(const DrawResult* drawn) {
    const Winner* winner = drawn ? winnerOf(*drawn) : nullptr;
    // True if some onlooker stands for the winner. After a tie for which nobody stands, the
    // onlookers with a side stay calm instead of all being sorry.
    const bool oneSided = winner && std::ranges::count(spec.onlookers, winner->id, &Onlooker::side) > 0;
    for (std::size_t i = 0; i < onlookers.size(); ++i) {
        const Onlooker& who = spec.onlookers[i];
        auto mood = Onlooker::calm;
        // An onlooker without a side shares the player's own luck, whichever side has won.
        if (drawn && who.side.empty()) {
            if (drawn->kind & won) mood = Onlooker::glad;
            // This comes after the test for `won`, so sorry replaces glad if both flags are set.
            // Without a stake there is nothing to be sorry about.
            if (drawn->kind & playerUnpaid && !drawn->staked.empty()) mood = Onlooker::sorry;
        } else if (oneSided) {
            mood = winner->id == who.side ? Onlooker::glad : Onlooker::sorry;
        }
        onlookers[i]->showMood(mood);
    }
}

void CardShow::dimTable(bool dim) {
    gloom.scope().clock().tween(gloom, gloomSeconds, {{Property::alpha, dim ? gloomAlpha : 0}});
}

void CardShow::shineOn(const Winner& winner) {
    constexpr double lightSeconds = 0.6;
    const BetArea* area = areas.find(winner.id);
    // A lamp with y = 0 means that this winner has no light.
    if (!area || winner.lamp.y == 0) return;
    const Rect field = area->bounds(rays);
    const double aside = field.x + field.width / 2 - winner.lamp.x, down = field.y - winner.lamp.y;
    // The light is as long as the slanting line from the lamp to the middle of the field's upper
    // edge. With aside = 300 and down = 400 it is 500 long, and the skew of about 37 degrees
    // brings its end 300 sideways and 400 down.
    auto& light = put(rays, pictureOf(spec.beam), {0, 0, field.width, std::hypot(aside, down)});
    light.pivot(light.texture().size().width / 2, 0);
    light.at(winner.lamp.x, winner.lamp.y);
    light.skewX(Angle::radians(-std::atan2(aside, down)));  // the lower edge of the light lies along the field
    light.alpha(0);
    light.scope().clock().tween(light, lightSeconds, {{Property::alpha, 1}});
}

void CardShow::showWinners(const DrawResult& drawn) {
    showMoods(&drawn);
    dimTable(true);
    // The count is put on the second card of each side, so a spec with showsPoints needs at least
    // two first cards per side.
    if (spec.showsPoints)
        for (const std::size_t side : {0u, 1u})
            currentCards[side][1].card->createCount(std::get<Hands>(drawn.result).points[side]);
    const Winner* winner = winnerOf(drawn);
    // For an unknown winner the moods, the darkness and the points are still shown, but no sound,
    // light or banner.
    if (!winner) return;
    playSound(winner->sound);
    shineOn(*winner);
    if (winner->banner.key.empty()) return;
    // The picture is centred on the banner's origin, so that it shrinks from double size around
    // its middle.
    const auto [width, height] = pictureOf(winner->banner).size;
    put(banner, pictureOf(winner->banner), {-width / 2, -height / 2, width, height});
    banner.scale(2);
    banner.scope().clock().tween(banner, 1, {{Property::scaleX, 1}, {Property::scaleY, 1}});
}

void CardShow::removeCards() {
    for (const auto& hand : currentCards)
        for (const Dealt& dealt : hand) {
            dealt.card->removePoint();
            dealt.card->closeCard();
        }
    cardPool.scope().clock().after(0.7, [this] {
        banner.clear();
        // Goes through cardPool instead of currentCards, so that a black card leaves too.
        for (const auto& card : cardPool.children()) {
            playSound(spec.moveSound);
            card->scope().clock().tween(*card, 1, {{Property::x, toDiscard.x}, {Property::y, toDiscard.y}});
        }
    });
}

void CardShow::clearTable() {
    showMoods(nullptr);
    dimTable(false);
    rays.clear();
    cardPool.clear();
    // The cards went with cardPool, so the pointers to them must be dropped here as well.
    currentCards = {};
}

}  // namespace tables
