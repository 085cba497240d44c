// Shows what each hand pays at the present stake, and marks the hand that the cards make.
#pragma once

#include "client/widget/poker/Amount.h"
#include "records/poker/PokerSpec.h"

namespace poker {

struct Pays {
    std::string hand;
    Money times = 0;
};

class PayTable : public Node {
public:
    PayTable(const PokerSpec&, const std::vector<Pays>&);

    void setOdds(Money stake, std::size_t stakesPaid);
    void setBonuses(std::vector<Money> times);  // one for each number of stakes paid; `setOdds` shows them
    void showKey(std::string_view);  // the rank of the three cards in a full house that wins the bonus; empty: none yet

    // Rows and bonuses are numbered from 1; 0 is none.
    void setPayline(std::size_t row);
    void setWinResult(std::size_t row, std::size_t bonus);
    std::size_t litRow() const;

    void setTotalBetAmount(Money);
    void setWinAmount(Money);

    void restartGame(Money stake);

private:
    struct Row {
        Node& light;
        Amount amount;
    };
    Amount putNamed(std::string_view key, const Area&, int size = 23);  // `size`: of the amount's figures
    void putBonuses(const BonusSpec&);
    void blink(Node&);

    const PayTableSpec& spec;
    const std::vector<Pays> pays;
    Node &lights = make<Node>(), &names = make<Node>(), &amounts = make<Node>();  // layers; each is drawn in one call
    std::vector<Money> bonusTimes;
    std::vector<Row> rows, bonuses;
    std::optional<Amount> total, win;
    Node* winLight = nullptr;
    Text* key = nullptr;
};

}  // namespace poker
