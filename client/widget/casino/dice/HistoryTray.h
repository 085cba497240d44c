// A tray that slides over the table and shows the latest throws. The newest throw has a place of its own.
#pragma once

#include "client/widget/casino/History.h"

namespace tables {

class HistoryTray : public History {
public:
    // `buttonLayer` gets the button that moves the tray.
    HistoryTray(const HistoryTraySpec&, const DiceSpec&, Node& buttonLayer);

    void show(const PastRounds&) override;
    void open() override;
    void close() override;
    void enable(bool) override;

protected:
    void touched(std::span<const Touch>) override;

    const HistoryTraySpec& spec;
    const DiceSpec& dice;
    Node* entries = nullptr;

private:
    void toggle() { historyOpened ? close() : open(); }

    Node* historyBtn = nullptr;
    bool historyOpened = false;
};

}  // namespace tables
