// The bet form: numbers and amounts at the left, the draws that they go on at the right. It is locked until it is known
// what became of a bet; without an answer the same button asks for it again. Only the player does so, since a bet
// that never arrived is placed then. Once no answer can come any more, the player is shown his bets instead.
#pragma once

#include "client/screens/fourd/DrawChooser.h"
#include "client/screens/fourd/Slip.h"

#include <optional>

namespace fourd {

class BetPage : public Node {
public:
    explicit BetPage(FourDData&);

    void wayChanged();

    struct TypedLine {
        Image* ticket;
        TextInput* number;
        ToggleButton* permute;
        std::array<TextInput*, stakeKinds.size()> stakes;
        Cell* cost;
    };
    const std::vector<TypedLine>& lines() const { return lines_; }

private:
    struct Reading {
        std::optional<Slip::Line> line = {};  // none: nothing is written there, or not all
        std::string_view fault = {};          // a key of the lottery's words
    };

    void putLine(std::size_t place, double y);
    void putBar();
    Reading read(const TypedLine&) const;
    Slip slip() const;  // of the lines that are whole
    std::string faultOf(const Slip&) const;
    void showCosts();
    void showTickets();
    void clear();
    void bet();
    void answered(const Json& reply);
    void neverTold();
    void sendToBets();
    void showLock();
    void showTip(const std::string&);

    FourDData& data;
    Node& form;
    DrawChooser& draws;
    std::vector<TypedLine> lines_;
    Cell *total = nullptr, *tip = nullptr;
    Button* betBtn = nullptr;
    bool numbersOnly = false;
    std::optional<std::size_t> typedOn = {};  // the line that has the focus
};

}  // namespace fourd
