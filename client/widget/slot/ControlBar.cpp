#include "client/widget/slot/ControlBar.h"

#include "client/global.h"
#include "client/widget/slot/parts.h"

using slots::Role;

namespace {

void grownFromMiddle(Text& text) {
    text.pivot(text.width() / 2, text.height() / 2);
    text.at(text.x() + text.width() / 2, text.y() + text.height() / 2);
}

}  // namespace

ControlBar::ControlBar(const slots::SlotSpec& spec) {
    Spot next = spec.bar.at;
    for (const slots::Element& element : spec.scene) {
        if (element.role < Role::lineMinus) continue;
        const bool placed = element.at.x != 0 || element.at.y != 0;
        add(spec, element, placed ? element.at : next);
        next.x += element.art.width;
    }
}

void ControlBar::add(const slots::SlotSpec& spec, const slots::Element& element, Spot at) {
    switch (element.role) {
        case Role::lineCount:
            putArt(*this, element.art, at);
            lineTxt = &text(spec.bar.lines, at);
            return;
        case Role::bet:
            putArt(*this, element.art, at);
            betTxt = &text(spec.bar.bet, at);
            return;
        case Role::win:
            putArt(*this, element.art, at);
            totalBetTxt = &text(spec.bar.total, at);
            winTxt = &text(spec.bar.win, at);
            grownFromMiddle(*winTxt);
            return;
        case Role::automatic: gambleBtn = &putButton(*this, spec.gamble, at); [[fallthrough]];
        default:
            buttons[element.role] = &putButton(*this, element.art, at, element.role == Role::spin ? spec.stop : Art{});
    }
}

Text& ControlBar::text(const Caption& caption, Spot at) {
    auto& text = put(*this, caption, "");
    text.at(text.x() + at.x, text.y() + at.y);
    return text;
}

void ControlBar::apply(const Controls& controls) {
    const auto look = [](Buttons& button, Look to) {
        button.visible(to != Look::hidden);
        button.enabled(to != Look::grey);
        button.touchable(to == Look::live);
    };
    look(button(Role::spin), controls.spin);
    look(button(Role::automatic), controls.automatic);
    look(gamble(), controls.gamble);
    button(Role::spin).switchBtn(controls.stop ? 2 : 1);
    for (const Role role : {Role::lineMinus, Role::linePlus, Role::betMinus, Role::betPlus})
        button(role).enabled(controls.bets);
}

void ControlBar::lines(int count) { lineTxt->text(std::to_string(count)); }

void ControlBar::bet(Money line, Money total) {
    betTxt->text(shownMoney(line));
    totalBetTxt->text(shownMoney(total));
}

void ControlBar::win(Money amount) { winTxt->text(shownMoney(amount)); }

void ControlBar::celebrate() {
    winTxt->scale(1.4);
    scope().motion().tween(*winTxt, 0.4, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
}
