/*
 * Shows a betting board, with one BetBox for each Box, and reports which box is being pressed.
 * Pictures belong to the boxes, but the texts lie in one layer above them, so a change to a box's
 * place or size must be made in both. Odds and amounts come in as maps by box id. LastResult
 * reuses the board, without touch, to show a finished draw.
 */
#include "client/widget/board/Board.h"

#include "client/global.h"
#include "client/widget/board/parts.h"

#include <algorithm>

namespace boards {

namespace {

Caption figuresIn(const Area& at, double size, Colour colour) {
    // Sizes are cut to whole numbers: a height of 30 at .95 gives 28.
    return {
        .at = at, .size = {int(size)}, .colour = colour, .side = Side::Centre, .font = "chineseFont", .outlined = true};
}
Caption oddsCaption(const Box& box) { return figuresIn(box.odds, box.odds.height * .95, 0xffe45c); }
bool isShared(const Box& box) { return box.others.width > 0; }

// The text style of the player's stake. It is dark on a gold plate if the box also shows other players' stakes.
Caption stakeCaption(const Box& box) {
    Caption caption =
        figuresIn(box.stake, box.stake.height * (isShared(box) ? .9 : .8), isShared(box) ? 0x301400 : 0xffffff);
    caption.outlined = !isShared(box);
    return caption;
}
Caption othersCaption(const Box& box) { return figuresIn(box.others, box.others.height * .92, 0xffffff); }

std::string amountOrNothing(Money amount) { return amount > 0 ? shownMoney(amount) : ""; }

template <class Map>
auto onBox(const Map& map, const BetBox* box) {
    // A box missing from the map gets 0, which clears any text left from an earlier call.
    const auto found = map.find(box->box.id);
    return found == map.end() ? 0 : found->second;
}

}  // namespace

BetBox::BetBox(const Box& box, Node& texts) : box(box) {
    at(box.at.x, box.at.y);
    touchAsOne(true);
    const std::string key = box.picture();
    put(*this, Picture{key, Media::Game}, {0, 0, box.at.width, box.at.height}).touchable(true);
    glow = &put(*this, boxLight, {-6, -6, box.at.width + 12, box.at.height + 12});
    glow->visible(false);
    gold = &make<Image>();
    applySkin(*gold, plainSkin(0xffca38, 7), {box.stake.x + 4, box.stake.y, box.stake.width - 8, box.stake.height});
    gold->touchable(false);
    gold->visible(false);
    // This group has the same origin as the box, so the captions can use the same coordinates as
    // the pictures.
    Node& own = groupAt(texts, {box.at.x, box.at.y});
    odds = &put(own, oddsCaption(box));
    stake = &put(own, stakeCaption(box));
    crowd = &make<Node>();
    if (isShared(box))
        putCentred(*crowd, othersStake,
                   {box.others.x + box.others.width / 2 - 7, box.others.y + box.others.height / 2});
    crowd->visible(false);
    crowd->touchable(false);
    others = &put(own, othersCaption(box));
}

void BetBox::showOdds(double value) { showFitted(*odds, oddsCaption(box), value > 0 ? oddsText(value) : ""); }
void BetBox::showStake(Money amount) {
    showFitted(*stake, stakeCaption(box), amountOrNothing(amount));
    gold->visible(isShared(box) && amount > 0);
}
void BetBox::showOthers(Money amount) {
    showFitted(*others, othersCaption(box), amountOrNothing(amount));
    // On a box that isn't shared `crowd` has no children, so showing it draws nothing.
    crowd->visible(amount > 0);
}

void BetBox::light(bool on) {
    // The repeating pulse must be stopped first. It may have left the glow half faded, hence the
    // reset of alpha to 1 below.
    scope().clock().purgeTweens(*glow);
    glow->visible(on);
    glow->alpha(1);
    if (on)
        scope().clock().tween(*glow, 0.3, {{Property::alpha, 0.45}}, {.ease = sineInOut, .repeat = -1, .back = true});
}

void BetBox::shrink(bool back) {
    const double zoom = back ? 0.92 : 1;
    // Moves the corner so that the middle stays put: at a width of 100 and a zoom of 0.92 it
    // shifts by 4.
    const Spot to{box.at.x + box.at.width * (1 - zoom) / 2, box.at.y + box.at.height * (1 - zoom) / 2};
    for (Node* layer : {static_cast<Node*>(this), odds->parent()}) {
        layer->scale(zoom);
        layer->at(to.x, to.y);
    }
}

void BetBox::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        // A moving finger keeps the box pressed. Without this line it would count as a release, as
        // does any other phase than `began`.
        if (touch.phase == Touch::moved) continue;
        light(touch.phase == Touch::began);
        held(touch.phase == Touch::began);
    }
}

Board::Board(const std::vector<Box>& all) {
    Node& texts = make<Node>();
    // The handler keeps a reference to the element, so the vector must outlive the board and
    // mustn't be resized.
    for (const Box& box : all)
        boxes_.emplace_back(&make<BetBox>(box, texts))->held.connect(scope(), [this, &box](bool down) {
            down ? pressed(box) : released();
        });
    // `texts` was made first and would otherwise lie beneath the boxes.
    texts.raise();
}

void Board::showOdds(const Odds& odds) {
    for (BetBox* box : boxes_) box->showOdds(onBox(odds, box));
}

void Board::showBets(const Bets& bets) {
    for (BetBox* box : boxes_) box->showStake(onBox(bets, box));
}

void Board::showOthers(const Bets& bets) {
    for (BetBox* box : boxes_) box->showOthers(onBox(bets, box));
}

// Gives null for an unknown id.
BetBox* Board::find(Name id) const {
    const auto found = std::ranges::find_if(boxes_, [&](const BetBox* box) { return box->box.id == id; });
    return found == boxes_.end() ? nullptr : *found;
}

LastResult::LastResult(const std::vector<Box>& all) : Board(all) { touchable(false); }

void LastResult::show(const DrawResult& round) {
    showOdds(round.odds);
    showBets(round.bets);
    showOthers(round.othersWinningBets);
    // Winners get their values set as well, so that a box dimmed for one round recovers in the
    // next.
    for (BetBox* box : boxes()) {
        const bool won = box->box.id == round.side || std::ranges::count(round.winners, box->box.id) > 0;
        box->light(won);
        box->shrink(!won);
        box->tone(won ? Tone{} : Tone{.saturation = -0.6f, .brightness = -0.18f});
        box->odds->alpha(won ? 1 : 0.6);
    }
}

}  // namespace boards
