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
    const Area       place{middle.x - width / 2, middle.y - height / 2, width, height};
    return put(into, {.at = place, .size = fontSize(50, 1, 5), .colour = colour, .side = Side::Centre},
               langTranslate(won ? "win2" : "lose"));
}
