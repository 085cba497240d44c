// The bet form: numbers and amounts at the left, the draws at the right. From the moment when a bet is sent, the form
// is locked until the result of the bet is known. If no reply comes, the player can press the same button to send the
// same request again. The client never repeats the request by itself: if the first request was lost, the second would
// place a bet that the player may no longer want. If no reply can come any more, the player sees the list of his bets.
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
        std::optional<Slip::Line> line = {};  // none: the line is empty or incomplete
        std::string_view fault = {};          // what is wrong with the line: the key of a text
    };

    void putLine(std::size_t place, double y);
    void putBar();
    Reading read(const TypedLine&) const;
    Slip slip() const;  // holds only the complete lines
    std::string faultOf(const Slip&) const;
    void showCosts();
    void showTickets();
    void clear();
    void bet();
    void showResult(const Json& reply);
    void giveUpBet();
    void showBets();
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
