// The side of the bet form where the player chooses the draws, and the package by which wins are paid.
#pragma once

#include "client/screens/fourd/controls.h"
#include "client/screens/fourd/FourDData.h"

namespace fourd {

class DrawChooser : public Node {
public:
    static constexpr double width = 324;
    static constexpr double paysTop = 327, payHeight = 31;  // the place of the table that shows what a stake of 1 wins

    explicit DrawChooser(FourDData&);

    std::vector<std::string> providers() const;
    std::vector<std::string> dates() const;  // the chosen dates, as their buttons show them
    Json package() const;                    // the chosen package's id
    // Offers only the dates on which all chosen providers take bets. Marks the first of them, unless the player has
    // chosen dates himself.
    void updateDates();

private:
    void putProviders();
    void putDates();
    void putPackages();
    void showPays();
    void keepOnly(const ToggleButton* chosen);  // null: no date
    void providersChanged();
    std::string reasonAgainst(const std::string& date) const;

    FourDData& data;
    std::map<std::string, ToggleButton*, Earlier> dateButtons;
    ToggleButton* nextDraw = nullptr;
    Picker* packagePicker = nullptr;
    Node* payTable = nullptr;
};

}  // namespace fourd
