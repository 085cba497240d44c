// An amount of money in pictures of figures. Setting its value changes its width at once.
#pragma once

#include "engine/display/Node.h"
#include "records/Money.h"
#include "records/skins/promotions.h"

#include <string>

class Score : public Node {
public:
    explicit Score(const DigitArt& digits) : digits(digits) { touchable(false); }

    void value(Money);
    void setStrValue(std::string);  // any text for whose characters there are pictures
    const std::string& getStrValue() const { return figures; }

    void centreAt(Spot, double widest);  // shrunk if it is wider than `widest`

private:
    const DigitArt digits;
    std::string figures;
};
