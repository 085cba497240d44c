#include "client/widget/slot/doubleUp/DoubleUpPanel.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/slot/doubleUp/GuessPanel.h"
#include "client/widget/slot/doubleUp/HigherPanel.h"
#include "client/widget/slot/doubleUp/LadderPanel.h"
#include "client/widget/slot/doubleUp/TossPanel.h"
#include "client/widget/slot/games/slot_tavrenic_gamble.h"
#include "client/widget/slot/parts.h"
#include "records/split.h"

#include <algorithm>

std::unique_ptr<DoubleUpPanel> makePanel(DoubleUpPanel::Host host) {
    if (const auto* table = host.spec.higher()) return std::make_unique<HigherPanel>(host, *table);
    if (const auto* table = host.spec.ladder()) return std::make_unique<LadderPanel>(host, *table);
    if (const auto* table = host.spec.toss()) return std::make_unique<TossPanel>(host, *table);
    if (const auto* table = host.spec.multiplier()) return std::make_unique<slot_tavrenic_gamble>(host, *table);
    return std::make_unique<GuessPanel>(host, *host.spec.guess());
}

DoubleUpPanel::DoubleUpPanel(Host host, const slots::PanelParts& parts) : host(std::move(host)), parts(parts) {
    putArt(*this, this->host.spec.background, {}).touchable(true);  // the game beneath isn't reached
    for (const auto& [clip, at] : parts.ornaments)
        put(*this, clip, {at.x, at.y, clip.size.width, clip.size.height}, scope().motion());
    putLabels(parts.labels);
    for (const slots::PanelAmount& amount : parts.amounts) amounts.push_back(&put(*this, amount.text, ""));
    showAmounts();
    for (std::size_t i = 0; i < amounts.size(); ++i)
        if (parts.amounts[i].blank) amounts[i]->text("");
    takeBtn = &putDecision(parts.take);
    takeBtn->tapped.connect(scope(), [this] {
        collect();  // a game may silence all else with it
        click();
    });
}

// ---- what is shown

Node& DoubleUpPanel::putLabels(const slots::Labels& labels) {
    auto& all = make<Node>();
    for (const slots::Sign& sign : labels.signs) put(all, sign.place);
    for (const Caption& caption : labels.captions) {
        std::string words;
        for (const std::string_view key : split(caption.key, ' '))
            words.append(words.empty() ? "" : " ").append(langTranslate(key));
        shrinkToBox(put(all, caption, words));
    }
    return all;
}

Buttons& DoubleUpPanel::putDecision(const TouchPictures& pictures) {
    Buttons& button = *decisions.emplace_back(&put(*this, pictures));
    button.enabled(false);
    return button;
}

// What isn't a card lies face down: the amount alone says how the guess ended.
Image& DoubleUpPanel::putCard(Node& into, const Json& card, const slots::CardPictures& pictures, const Area& at) const {
    const std::string face = pictures.of(textOf(card));
    return put(into, assets.gameAssetsManager.has(face) ? Picture{face, Media::Game} : parts.back, at);
}

Text& DoubleUpPanel::putVerdict(Node& into, Spot middle) {
    constexpr double width = 148, height = 210;
    const auto& [size, wonColour, lostColour, rise] = parts.verdict;
    const Caption word{.key = won() ? "win2" : "lose",
                       .at = {0, 0, width, height},
                       .size = size,
                       .colour = won() ? wonColour : lostColour,
                       .side = Side::Centre};
    auto& text = put(into, word);
    TextStyle style = text.style();
    style.edge = {.width = 4, .colour = word.colour == 0xffffff ? 0x202020u : 0xffffffu};
    text.style(style);
    text.pivot(width / 2, height / 2);
    text.at(middle.x, middle.y - rise);
    text.scale(2);
    text.scope().motion().tween(text, 0.3, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    host.cue(won() ? slots::Event::guessWon : slots::Event::guessLost);
    return text;
}

void DoubleUpPanel::showAmounts() {
    for (std::size_t i = 0; i < amounts.size(); ++i)
        if (!parts.amounts[i].staked) amounts[i]->text(shownMoney(host.session.held() * parts.amounts[i].factor));
}

void DoubleUpPanel::showStake() {
    for (std::size_t i = 0; i < amounts.size(); ++i)
        amounts[i]->text(shownMoney(parts.amounts[i].staked ? host.session.held() : 0));
}

void DoubleUpPanel::setWinAmt(Money left) {
    for (std::size_t i = 0; i < amounts.size(); ++i)
        if (parts.amounts[i].counted) amounts[i]->text(shownMoney(left));
}

void DoubleUpPanel::click() const { assets.soundManager.playSfx(assets.of(parts.clickFrom), parts.click); }

// ---- what can be done

void DoubleUpPanel::offer(std::vector<Buttons*> buttons) {
    offered = std::move(buttons);
    enable(offered, false);
}

void DoubleUpPanel::enable(const std::vector<Buttons*>& live, bool greyChoices) {
    const auto isLive = [&](Buttons* button) { return std::ranges::count(live, button) > 0; };
    for (Buttons* button : decisions) button->enabled(isLive(button));
    for (Buttons* button : choices) {
        button->enabled(isLive(button) || !(greyChoices || parts.greysChoices));
        button->touchable(isLive(button));
    }
}

DoubleUp::Answered DoubleUpPanel::await(Buttons& button, Fn agreed) {
    enable({}, false);
    return [this, &button, agreed = std::move(agreed)](DoubleUp::Answer answer) {
        if (answer == DoubleUp::Answer::agreed) return agreed();
        answer == DoubleUp::Answer::refused ? enable(offered, false) : enable({&button}, true);
    };
}

void DoubleUpPanel::collect() {
    host.cue(slots::Event::take);
    host.session.collectmatch(await(*takeBtn, [this] {
        host.cue(slots::Event::taken);
        host.ended(host.session.held());
    }));
}
