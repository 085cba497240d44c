/*
 * Builds the bar of buttons from the spec and controls which of them show and work. A press goes
 * out through `tapped`; the owner then calls `offer` with the buttons for the new state. Buttons
 * that become usable light up only after a short rest since the last press, except harmless ones.
 * The stake and the bonus rank are locked separately, through `unlockStake`.
 */
#include "client/widget/poker/PokerBar.h"

#include "client/widget/poker/barButton.h"
#include "engine/display/Stage.h"
#include "engine/motion/Ticker.h"
#include "records/skins/styles.h"
#include "records/tables/TableSpec.h"

#include <algorithm>

namespace poker {

namespace {
// For so many seconds after a press no button lights up that can cost money: a finger that taps on isn't heard there.
constexpr double restSeconds = 0.5;
}  // namespace

PokerBar::PokerBar(const PokerSpec& spec, const Stakes& stakes) {
    const auto labelled = [this](std::string_view label, std::string_view style, const Area& at, Fn pressed) {
        return putBarButton(*this,
                            {.at = {at.x, at.y}, .themed = {at.width, at.height}, .label = label, .style = style},
                            std::move(pressed));
    };
    put(*this, Placed{tables::cardBar, {0, 565}});
    selector = &make<StakeSelector>(spec.bar, stakes);
    for (const PokerButton& key : spec.bar.keys)
        buttons[key.act] = labelled(key.label, key.style, key.box, [this, act = key.act] {
            // Set before the signal, since a listener may call `offer` during this very press.
            restUntil = Ticker::current().now() + ticksOf(restSeconds);
            tapped(act);
        });
    // NEXT is exempt from the rest. The spec must contain it, because `button` throws for a
    // missing key.
    button(ButtonAct::next).harmless(true);
    if (!spec.bonus) return;
    fulBtn = labelled("ful", styles::BLUE_BUTTON, spec.bonus->ful, [this] { chooseBonusRank(fulIndex + 1); });
    fulBtn->look().label.size = fontSize(27).in(global.lang);
    chooseBonusRank(0);
}

void PokerBar::chooseBonusRank(std::size_t index) {
    // After the last rank comes the first again.
    fulIndex = index % std::size(fulKeys);
    fulBtn->label(langTranslate("ful") + " = " + std::string(fulKey()));
}

void PokerBar::offer(const std::vector<ButtonAct>& shown, const std::vector<ButtonAct>& enabled) {
    // If the last press was 0.2 seconds ago, 0.3 seconds of rest remain; after half a second none
    // do.
    const double rest = std::max(0., double(restUntil - Ticker::current().now()) / ticksPerSecond);
    // Drops what the former offer still had pending, which could light a button that this offer
    // withholds.
    lighting.renew();
    for (const auto& [act, node] : buttons) {
        const bool shows = std::ranges::count(shown, act) > 0, works = std::ranges::count(enabled, act) > 0;
        // DEAL replaces NEXT, which the player may be about to tap again.
        if (shows && !node->visible() && act == ButtonAct::deal) stage()->shield(*node);
        node->visible(shows);
        // A button that already works stays lit, so repeated offers don't make it flicker or start
        // its rest again.
        if (works && node->touchable()) continue;
        // Whatever is to light up is dark until its delay is over, and a button that isn't enabled
        // stays dark.
        allow(*node, false);
        if (!works) continue;
        lighting.clock().after(node->harmless() ? 0 : rest, [node = node] { allow(*node, true); });
    }
}

void PokerBar::unlockStake(bool on) {
    selector->unlock(on);
    if (fulBtn) allow(*fulBtn, on);
}

}  // namespace poker
