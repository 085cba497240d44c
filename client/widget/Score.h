// An amount of money, written with pictures of digits. A new value changes the node's width at once.
#pragma once

#include "engine/display/Node.h"
#include "records/Money.h"
#include "records/skins/promotions.h"

#include <string>

class Score : public Node {
public:
    explicit Score(const DigitArt& digits) : digits(digits) { touchable(false); }

    void value(Money);
    void setStrValue(std::string);  // the pack must have a picture for each character
    const std::string& getStrValue() const { return figures; }

    void centreAt(Spot, double widest);  // makes the text smaller if it is wider than `widest`

private:
    const DigitArt digits;
    std::string figures;
};
