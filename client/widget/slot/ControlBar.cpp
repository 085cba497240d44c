#include "client/widget/slot/ControlBar.h"

#include "client/global.h"
#include "engine/display/Stage.h"

#include <algorithm>
#include <array>

static constexpr std::array betButtons{slots::Role::lineMinus, slots::Role::linePlus, slots::Role::level,
                                       slots::Role::betMinus,  slots::Role::betPlus,  slots::Role::betMax};

// Some records centre the stake in the whole width of its picture. A long stake would lie on the picture's rim there.
static void keepOffRim(Text& stake, double left, double width) {
    constexpr double rim = 5;
    const double right = left + width - rim, end = stake.x() + stake.width();
    const double over = std::max({0., left + rim - stake.x(), end - right});
    stake.x(stake.x() + over);
    stake.width(stake.width() - 2 * over);
}

ControlBar::ControlBar(const slots::SlotSpec& slot) : spec(slot.bar) {
    Spot next = spec.at;
    for (const slots::Element& element : slot.scene) {
        if (element.role < slots::Role::lineMinus) continue;
        const bool placed = element.at.x != 0 || element.at.y != 0;
        add(slot, element, placed ? element.at : next);
        next.x += element.art.width;
    }
    button(slots::Role::spin).goesOn(true);
    // The texts lie above all pictures, so that one draw call draws them together.
    for (Text* text : {lineTxt, betTxt, totalBetTxt, winTxt})
        if (text) text->raise();
}

void ControlBar::add(const slots::SlotSpec& slot, const slots::Element& element, Spot at) {
    switch (element.role) {
        case slots::Role::lineCount:
            putArt(*this, element.art, at);
            lineTxt = &addText(spec.lines, at);
            return;
        case slots::Role::bet:
            putArt(*this, element.art, at);
            betTxt = &addText(spec.bet, at);
            keepOffRim(*betTxt, at.x, element.art.width);
            return;
        case slots::Role::win:
            putArt(*this, element.art, at);
            totalBetTxt = &addText(spec.total, at);
            winTxt = &addText(spec.win, at);
            return;
        case slots::Role::automatic:
            gambleBtn = &putButton(*this, slot.gambleButton, at);
            break;
        case slots::Role::spin:
            collectBtn = &putButton(*this, slot.collectButton, at);
            break;
        default:
            break;
    }
    buttons[element.role] =
        &putButton(*this, element.art, at, element.role == slots::Role::spin ? slot.stopButton : Art{});
}

Text& ControlBar::addText(const Caption& caption, Spot at) {
    auto& text = put(*this, caption, "");
    text.at(text.x() + at.x, text.y() + at.y);
    return text;
}

bool ControlBar::choosesBet() const {
    constexpr double longestTap = 1;
    return std::ranges::any_of(
        betButtons, [this](slots::Role role) { return has(role) && buttons.at(role)->pressedWithin(longestTap); });
}

static void look(PictureButton& button, ButtonState to) {
    button.visible(to != ButtonState::hidden);
    button.touchable(to == ButtonState::live);
    grey(button, to == ButtonState::grey);
}

// AUTO and GAMBLE share a place, and so do SPIN, STOP and COLLECT. When a button lights up there by itself, the player
// may be about to tap the one before, so the stage ignores taps on this place for a moment (`shield`). STOP doesn't
// need this, since it costs nothing.
void ControlBar::apply(const Controls& next) {
    const auto lightsUp = [](ButtonState before, ButtonState now) {
        return before != ButtonState::live && now == ButtonState::live;
    };
    if (lightsUp(controls.gamble, next.gamble)) stage()->shield(gambleButton(), 0.4);  // it stakes the whole win
    if (lightsUp(controls.collect, next.collect)) stage()->shield(collectButton());
    if (lightsUp(controls.spin, next.spin) && !next.stop) stage()->shield(button(slots::Role::spin));
    // Many a player taps more than once to begin or to end automatic play, and means only the one.
    PictureButton& automatic = button(slots::Role::automatic);
    if (controls.playsAuto != next.playsAuto) stage()->treatAsNew(automatic);
    controls = next;
    look(button(slots::Role::spin), controls.spin);
    look(automatic, controls.automatic);
    look(gambleButton(), controls.gamble);
    look(collectButton(), controls.collect);
    button(slots::Role::spin).switchBtn(controls.stop ? 2 : 1);
    automatic.harmless(controls.playsAuto);  // it only ends automatic play
    automatic.halo({0xffe45c, controls.autoShines ? 4. : 0});
    for (const slots::Role role : betButtons)
        if (has(role)) button(role).enabled(controls.bets);
}

void ControlBar::lines(int count) {
    if (lineTxt) lineTxt->text(std::to_string(count));
}

void ControlBar::bet(Money line, Money total) {
    showFitted(*betTxt, spec.bet, shownMoney(line));
    showFitted(*totalBetTxt, spec.total, shownMoney(total));
}

void ControlBar::win(Money amount) { showFitted(*winTxt, spec.win, shownMoney(amount)); }

void ControlBar::celebrate() {
    // The win shines instead of getting larger, since its field has no room to spare.
    constexpr int blinks = 3;
    const auto shine = [this, remaining = blinks]() mutable { winTxt->halo({0xc85a00, --remaining % 2 ? 2. : 0}); };
    winTxt->halo({0xc85a00, 2});
    scope().clock().after(0.12, shine, blinks);
}
