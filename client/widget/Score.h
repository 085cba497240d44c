// An amount of money in pictures of figures. It measures anew as soon as its value is set.
#pragma once

#include "engine/display/Node.h"
#include "records/Money.h"
#include "records/skins/promotions.h"

#include <string>

class Score : public Node {
public:
    explicit Score(const DigitArt& digits) : digits(digits) { touchable(false); }

    void value(Money);
    void setStrValue(std::string);  // any figures
    const std::string& getStrValue() const { return figures; }

    void centreAt(Spot, double widest);  // shrunk if it is wider

private:
    const DigitArt digits;
    std::string figures;
};
