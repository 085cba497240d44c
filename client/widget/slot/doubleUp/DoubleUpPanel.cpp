/*
 * Builds the parts that the panels for doubling a win share, chooses the panel for a game's
 * record, and guards the buttons while a request is under way. A derived panel names the live
 * buttons with `offer`, passes the callback of `lockUntilAnswered` to the session, and shows the
 * result once the answer is `agreed`. Amounts and verdicts are read from the session, so they must
 * be drawn after its answer has come. The double-up ends through `host.ended`, which `collect`
 * calls after the server has agreed to pay.
 */
#include "client/widget/slot/doubleUp/DoubleUpPanel.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/slot/doubleUp/GuessPanel.h"
#include "client/widget/slot/doubleUp/HigherPanel.h"
#include "client/widget/slot/doubleUp/LadderPanel.h"
#include "client/widget/slot/doubleUp/TossPanel.h"
#include "client/widget/slot/parts.h"
#include "records/skins/awards.h"
#include "records/slots/celebration.h"
#include "records/split.h"

#include <algorithm>
#include <cmath>

namespace {

// Shows turning light behind the card, and coins that fly from the card to both sides and fall in arcs, so that the
// texts above the card stay readable. The coins stay at least `beside` units away from the left and right edges of the
// table, where faces may be painted.
void shineAround(Node& into, Spot card, double beside) {
    // The last coin has `far` = 120 + 12.5 * 25 = 432.5, and 1.3 * 432.5 is about 562. So
    // `farthest` is roughly the longest flight, against which the free room is measured below.
    constexpr int coins = 26;
    constexpr double farthest = 560;
    constexpr double seconds = 1.2, fades = 0.3, lightSize = 620;
    Image& light = put(into, slots::celebration.rays.picture,
                       {card.x - lightSize / 2, card.y - lightSize / 2, lightSize, lightSize});
    // With the pivot in its middle, the light is placed by that point and turns around the card
    // instead of around its own corner.
    light.centrePivot();
    light.at(card.x, card.y);
    light.scope().clock().tween(light, 2 * seconds, {{Tilt::rotation, Angle::turns(0.08)}}, {.ease = linear});
    // The fade starts after 2.1 of the 2.4 seconds, so it ends together with the turning, and the
    // light can then be removed.
    light.scope().clock().tween(light, fades, {{Property::alpha, 0}},
                                {.delay = 2 * seconds - fades, .done = [&light] { light.dispose(); }});
    for (int i = 0; i < coins; ++i) {
        // Each coin flies a little farther than the one before, and well above or below it. Otherwise the coins would
        // form a line.
        const double side = i % 2 ? 1 : -1, spread = std::fmod(0.618 * (i / 2) + 0.3 * (i % 2), 1);
        // `spread` lies between 0 and 1, so `rise` runs from -0.65 to 0.85; negative values lead
        // upwards. Coins 0, 2 and 4, which fly left, get about -0.65, 0.28 and -0.30.
        const double rise = 1.5 * spread - 0.65, far = 120 + 12.5 * i, scale = 0.5 + 0.2 * (i % 5);
        const ClipArt& thing = i < coins / 2 ? slots::celebration.coin : slots::celebration.shower;
        const auto [width, height] = thing.size;
        const Point at{card.x - width * scale / 2, card.y - height * scale / 2};
        Clock& motion = into.scope().clock();
        Clip& coin = put(into, thing, {at.x, at.y, width * scale, height * scale}, motion);
        coin.touchable(false);
        // The coins start on different frames, so that they don't spin in step. The `max` avoids a
        // division by zero if the clip has no frames.
        coin.frame(i % std::max(1, coin.frames()));
        const double top = at.y + 0.65 * far * std::sin(rise) - 30;
        // A coin that flies left has the room from the card to the left edge, the others that to
        // the right edge. If 280 units are free, `reach` is halved (280 / 560); more room than 560
        // doesn't lengthen the flight.
        const double room = side < 0 ? card.x - beside : playArea.width - beside - card.x;
        const double reach = std::clamp(room / farthest, 0.0, 1.0) * 1.3 * far * std::cos(rise);
        Clock& own = coin.scope().clock();
        own.tween(coin, seconds, {{Property::x, at.x + side * reach}}, {.ease = sineOut});
        // While x moves for the whole flight, y takes two halves of 0.6 seconds: it slows down
        // towards `top`, then speeds up for a fall of 110 units. Together they make the arc.
        own.tween(coin, seconds / 2, {{Property::y, top}},
                  {.ease = sineOut, .done = [&coin, &own, top] {
                       own.tween(coin, seconds / 2, {{Property::y, top + 110}}, {.ease = sineIn});
                   }});
        own.tween(coin, fades, {{Property::alpha, 0}}, {.delay = seconds - fades, .done = [&coin] { coin.dispose(); }});
    }
}

}  // namespace

// A record that is none of the first three kinds must have a guess spec, because that pointer is
// dereferenced untested. The panels keep references into the record, which therefore has to
// outlive them.
std::unique_ptr<DoubleUpPanel> makePanel(DoubleUpPanel::Host host) {
    if (const auto* spec = host.spec.higher()) return std::make_unique<HigherPanel>(host, *spec);
    if (const auto* spec = host.spec.ladder()) return std::make_unique<LadderPanel>(host, *spec);
    if (const auto* spec = host.spec.toss()) return std::make_unique<TossPanel>(host, *spec);
    return std::make_unique<GuessPanel>(host, *host.spec.guess());
}

// Children are drawn in the order in which they are added, so the background comes first and the
// take button last. What a derived class adds lies above these. The parameter `host` has been
// moved from, hence `this->host` in the body.
DoubleUpPanel::DoubleUpPanel(Host host, const slots::PanelParts& parts) : host(std::move(host)), parts(parts) {
    putArt(*this, this->host.spec.background, {}).touchable(true);  // takes all touches, so that none reaches the game
    for (const auto& [clip, at] : parts.ornaments)
        put(*this, clip, {at.x, at.y, clip.size.width, clip.size.height}, scope().clock());
    flyingCoins = &make<Node>();
    flyingCoins->clipRect(Rect{0, 0, playArea.width, playArea.height});
    spectators = &make<Spectators>(this->host.spec);  // added after the coins, which fly behind the faces
    putLabels(parts.labels);
    for (const slots::PanelAmount& amount : parts.amounts) amounts.push_back(&put(*this, amount.text));
    showAmounts();
    // This has to follow `showAmounts`, which would fill the blank texts again. They stay empty
    // until an amount is next shown there.
    for (std::size_t i = 0; i < amounts.size(); ++i)
        if (parts.amounts[i].blank) amounts[i]->text("");
    takeBtn = &putDecision(parts.take);
    takeBtn->tapped.connect(scope(), [this] {
        collect();  // called before the click is played, since a game may silence all other sounds here
        click();
    });
}

// ---- what is shown

Node& DoubleUpPanel::putLabels(const slots::Labels& labels) {
    // The signs and captions share one node, so that a caller can show or hide them together. A
    // key such as "a b" is translated word by word, and the results are joined with a space.
    auto& all = make<Node>();
    for (const slots::Sign& sign : labels.signs) put(all, sign.place);
    for (Caption caption : labels.captions) {
        caption.outlined = true;
        std::string words;
        for (const std::string_view key : split(caption.key, ' '))
            words.append(words.empty() ? "" : " ").append(langTranslate(key));
        shrinkToBox(put(all, caption, words));
    }
    return all;
}

// Being listed in `decisions` is what lets `enable` switch the button on and off later.
PictureButton& DoubleUpPanel::putDecision(const TouchPictures& pictures) {
    PictureButton& button = *decisions.emplace_back(&put(*this, pictures));
    button.enabled(false);
    return button;
}

// `place` must not be negative. The result points into `cards`, so it can't be used after they
// change.
std::string_view DoubleUpPanel::cardAt(const DoubleUp::Cards& cards, int place) {
    return place < std::ssize(cards) ? std::string_view(cards[std::size_t(place)]) : std::string_view();
}

// Adds a card. If the server's value isn't a card, its back is shown; the amount still tells the player how the guess
// ended.
Image& DoubleUpPanel::putCard(Node& into, std::string_view card, const slots::CardPictures& pictures,
                              const Area& at) const {
    const std::string face = pictures.of(card);
    return put(into, assets.gameAssetsManager.has(face) ? Picture{face, Media::Game} : parts.back, at);
}

// Needs the answer to the guess in the session already, since `won` looks at the amount held. The
// sign stays until the caller disposes of it or of `into`, while the coins fly in their own layer
// and remove themselves.
Node& DoubleUpPanel::putVerdict(Node& into, Spot middle) {
    const auto& [size, wonColour, lostColour, rise] = parts.verdict;
    // The box reaches from -74 to 74 and from -105 to 105, so the word is centred on the sign's
    // origin and grows from there.
    const Caption word{.key = won() ? "win2" : "lose",
                       .at = {-74, -105, 148, 210},
                       .size = size,
                       .colour = won() ? wonColour : lostColour,
                       .side = Side::Centre};
    auto& sign = into.make<Node>();
    constexpr double faces = 190;
    if (won()) shineAround(*flyingCoins, middle, spectators->children().empty() ? faces : 0);
    won() ? spectators->cheer() : spectators->grieve();
    Text& text = put(sign, word);
    TextStyle style = text.style();
    style.edge = {.width = 3, .colour = word.colour == 0xffffff ? 0x202020u : 0xffffffu};
    text.style(style);
    const Rect ink = text.textBounds();
    put(sign, verdictPlate, {word.at.x + ink.x - 30, word.at.y + ink.y - 20, ink.width + 60, ink.height + 42});
    // The plate is measured from the text and can therefore only be added after it. Without this
    // call it would cover the word.
    text.raise();
    // A verdict on a card hangs over the card's lower end, so that the middle of an ace stays visible.
    constexpr double aboveCard = 60, over = 10, lowest = 64;
    // The plate ends 10 units below the card: for a card 160 high and a plate 80 high, the sign
    // goes 80 + 10 - 40 = 50 below the middle. `lowest` caps this for tall cards. A `rise` above
    // 60 puts the sign over the card instead.
    const double bottom = std::min(lowest, parts.faces.size.height / 2 + over - (ink.height + 42) / 2);
    sign.at(middle.x, middle.y + (rise > aboveCard ? -rise : bottom));
    sign.scale(0.4);
    sign.scope().clock().tween(sign, 0.3, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    host.cue(won() ? slots::Event::guessWon : slots::Event::guessLost);
    return sign;
}

void DoubleUpPanel::showAmount(std::size_t place, Money amount) {
    showFitted(*amounts[place], parts.amounts[place].text, shownMoney(amount));
}

// An amount with factor 2 shows 400 while the player holds 200, and 0 after a loss. Texts for the
// stake are left as they are.
void DoubleUpPanel::showAmounts() {
    for (std::size_t i = 0; i < amounts.size(); ++i)
        if (!parts.amounts[i].staked) showAmount(i, host.session.held() * parts.amounts[i].factor);
}

void DoubleUpPanel::showStake() {
    for (std::size_t i = 0; i < amounts.size(); ++i) showAmount(i, parts.amounts[i].staked ? host.session.held() : 0);
}

void DoubleUpPanel::setWinAmt(Money remaining) {
    for (std::size_t i = 0; i < amounts.size(); ++i)
        if (parts.amounts[i].counted) showAmount(i, remaining);
}

void DoubleUpPanel::click() const { assets.soundManager.playSfx(assets.of(parts.clickFrom), parts.click); }

// ---- what can be done

void DoubleUpPanel::offer(std::vector<PictureButton*> buttons) {
    // The list is kept so that a refused request can bring back the same buttons.
    offered = std::move(buttons);
    enable(offered, false);
}

// Choices that aren't live stop taking touches but may keep their colours, unless the record or
// the caller wants them grey. An empty list locks the whole panel.
void DoubleUpPanel::enable(const std::vector<PictureButton*>& live, bool greysOthers) {
    const auto isLive = [&](PictureButton* button) { return std::ranges::count(live, button) > 0; };
    for (PictureButton* button : decisions) button->enabled(isLive(button));
    for (PictureButton* button : choices) {
        button->touchable(isLive(button));
        grey(*button, !isLive(button) && (greysOthers || parts.greysChoices));
    }
}

DoubleUp::Answered DoubleUpPanel::lockUntilAnswered(PictureButton& button, Fn agreed) {
    enable({}, false);
    return [this, &button, agreed = std::move(agreed)](DoubleUp::Answer answer) {
        // After agreement the buttons stay locked: `agreed` has to offer new ones or end the
        // double-up. `gone` isn't handled here, because the session doesn't pass it to the sender.
        if (answer == DoubleUp::Answer::agreed) return host.whenWatched(scope(), 0, agreed);
        answer == DoubleUp::Answer::refused ? enable(offered, false) : enable({&button}, true);
    };
}

// Runs for a tap on the take button, and from `GuessPanel::goOn` when the most wins are reached.
// If no readable reply comes, a further tap runs it again, and the session repeats its request.
void DoubleUpPanel::collect() {
    host.cue(slots::Event::take);
    host.session.collectmatch(lockUntilAnswered(*takeBtn, [this] {
        host.cue(slots::Event::taken);
        host.ended(host.session.held());
    }));
}
