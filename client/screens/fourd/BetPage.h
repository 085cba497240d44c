// The bet form: numbers and amounts at the left, the draws at the right. From the moment when a bet is sent, the form
// is locked until its result is known. Without a reply, the same button sends the same request again. The client never
// does so by itself, since a bet that hasn't arrived is placed then. If no reply can come any more, the player is shown
// his bets instead.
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
        std::string_view fault = {};          // a key of the lottery's words
    };

    void putLine(std::size_t place, double y);
    void putBar();
    Reading read(const TypedLine&) const;
    Slip slip() const;  // with the complete lines
    std::string faultOf(const Slip&) const;
    void showCosts();
    void showTickets();
    void clear();
    void bet();
    void answered(const Json& reply);
    void lost();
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
