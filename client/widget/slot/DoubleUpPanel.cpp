#include "client/widget/slot/DoubleUpPanel.h"

#include "client/global.h"
#include "client/widget/put.h"
#include "client/widget/slot/CardPanel.h"
#include "client/widget/slot/HigherPanel.h"

std::unique_ptr<DoubleUpPanel> makePanel(const slots::DoubleUpSpec& spec, DoubleUp& session,
                                         DoubleUpPanel::Ended ended) {
    if (spec.panel == slots::Panel::higher) return std::make_unique<HigherPanel>(spec, session, std::move(ended));
    return std::make_unique<CardPanel>(spec, session, std::move(ended));
}

Text& putOutcome(Node& into, bool won, Colour colour, Point middle) {
    constexpr double width = 148, height = 210;
    auto& text =
        put(into, {.at = {0, 0, width, height}, .size = fontSize(50, 1, 5), .colour = colour, .side = Side::Centre},
            langTranslate(won ? "win2" : "lose"));
    TextStyle style = text.style();
    style.edge = {.width = 4, .colour = 0xffffff};
    text.style(style);
    text.pivot(width / 2, height / 2);
    text.at(middle.x, middle.y);
    text.scale(2);
    text.scope().motion().tween(text, 0.3, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    return text;
}
