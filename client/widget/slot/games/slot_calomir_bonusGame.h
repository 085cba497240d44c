// A bonus game with twelve coins. The player turns coins over until three show the jackpot that the server has awarded.
#pragma once

#include "client/widget/slot/RevealStage.h"
#include "records/slots/games/slot_calomir.h"

class slot_calomir_bonusGame : public RevealStage {
public:
    slot_calomir_bonusGame(const slots::calomir::Jackpot&, Money amount, Done);

private:
    slot_calomir_bonusGame(const slots::calomir::Jackpot&, Name letters, Money amount, Done);

    void begin(Done) override;
    void open(int coin, int pick, Done) override;
    void showResult(Done) override;
    // Replaces the coin's picture by a clip. If `once` is empty, the clip plays again and again.
    void playOn(int coin, Name clip, double rate, Done once = {});
    Node& holderOf(int coin) { return *pictureOf(coin).parent(); }

    const slots::calomir::Jackpot& won;
    const Name letters;
    const Money amount;
    std::vector<int> matching;  // the coins that show the won jackpot
};
