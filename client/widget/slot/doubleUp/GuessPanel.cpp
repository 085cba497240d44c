#include "client/widget/slot/doubleUp/GuessPanel.h"

#include "client/widget/cards/turnOver.h"
#include "client/widget/put.h"

#include <ranges>

namespace {

constexpr double cardTurnSeconds = 0.2, verdictSeconds = 2, twitchSeconds = 0.2;
constexpr int glowTicks = 5;  // how long the light stays on each choice
constexpr Period twitchEvery{100};

Area aroundOrigin(Extent size) { return {-size.width / 2, -size.height / 2, size.width, size.height}; }

}  // namespace

GuessPanel::GuessPanel(Host host, const slots::GuessPanelSpec& table)
    : DoubleUpPanel(std::move(host), table),
      table(table),
      glowing(scope(), everyTick, 0, [this] { glow(); }),
      trembling(scope(), twitchEvery, 0, [this] { tremble(); }) {
    for (std::size_t number = 0; number < table.choices.size(); ++number) {
        choices.push_back(&put(*this, table.choices[number].button));
        choices.back()->tapped.connect(scope(), [this, number] { guess(number); });
    }
    offer(choices);
    history = &make<Node>();
    showHistory();
    putHiddenCard();
    if (table.glowSteps > 0) glowing.start();
    if (table.tremble > 0) trembling.start();
}

void GuessPanel::guess(std::size_t number) {
    playPickSound();
    const auto answered = await(*choices[number], [this] {
        wins += won();
        showOutcome([this] { goOn(); });
    });
    picked(number);
    host.session.playbonus(table.choices[number].response, [this, answered](DoubleUp::Answer answer) {
        answered(answer);
        if (answer != DoubleUp::Answer::agreed) offeredAgain();
    });
}

void GuessPanel::goOn() {
    if (!won()) return host.ended(0);
    const bool last = wins == table.mostWins;
    std::vector<PictureButton*> open = last ? std::vector<PictureButton*>{} : choices;
    open.push_back(&takeButton());
    offer(std::move(open));
    offeredAgain();
    if (last) collect();
}

void GuessPanel::reveal(Done shown) {
    showAmounts();
    showHistory();
    Node& verdict = putVerdict(*this, table.card);
    scope().clock().after(verdictSeconds, [&verdict, shown = std::move(shown)] {
        verdict.dispose();
        shown();
    });
}

// ---- the card

void GuessPanel::putHiddenCard() {
    if (!table.back && !table.backClip) return;
    hiddenCard = &make<Node>();
    hiddenCard->at(table.card.x, table.card.y);
    if (table.backClip)
        put(*hiddenCard, table.backClip, aroundOrigin(table.backClip.size), scope().clock());
    else
        put(*hiddenCard, table.back, aroundOrigin(table.back.size));
}

void GuessPanel::showOutcome(Done shown) {
    if (!table.amountsChangeWithCard) showAmounts();
    host.cue(slots::Event::cardTurns);
    auto& face = make<Node>();
    face.at(table.card.x, table.card.y);
    putCard(face, host.session.latest().card, table.faces, aroundOrigin(table.faces.size));
    turn(*hiddenCard, face, [this, &face, shown = std::move(shown)] {
        reveal([this, &face, shown] {
            if (won()) turnBack(face);
            shown();
        });
    });
}

void GuessPanel::turn(Node& away, Node& up, Fn done) {
    Clock& motion = scope().clock();
    motion.purgeTweens(away);  // the card may still be turning back from the last guess
    turnOver(away, up, cardTurnSeconds, motion, std::move(done));
}

void GuessPanel::turnBack(Node& face) {
    turn(face, *hiddenCard, {});
    scope().clock().after(2 * cardTurnSeconds, [&face] { face.dispose(); });
}

void GuessPanel::tremble() {
    twitch.renew();
    hiddenCard->x(table.card.x - table.tremble);
    twitch.clock().tween(*hiddenCard, twitchSeconds, {{Property::x, table.card.x}});
}

// ---- around the card

void GuessPanel::showHistory() {
    history->clear();
    Area place = table.history.first;
    for (const std::string& result : host.session.latest().past | std::views::take(table.history.length)) {
        const std::string_view side = table.pastOf(result);
        side.empty() ? putCard(*history, result, table.history.pictures, place)
                     : put(*history, {side, Media::Game}, place);
        place.x += table.history.pitch;
    }
    if (const Picture& border = table.history.border) {
        const auto& [x, y, width, height] = table.history.first;
        const auto [wide, high] = border.size;
        put(*history, border, {x + (width - wide) / 2, y + (height - high) / 2, wide, high});
    }
}

void GuessPanel::glow() {
    const auto at = std::size_t(glowing.count() / glowTicks % table.glowSteps);
    for (std::size_t i = 0; i < choices.size(); ++i) choices[i]->halo({0xffffff, i == at ? 4. : 0});
}
