// The base class of the promotions: small games in a pop-up over the lobby. Each promotion loads a pack, unloads it
// when the pop-up closes, and sends its requests to the server's module `market`.
#pragma once

#include "client/manager/Cashier.h"
#include "client/widget/bonus/BonusReply.h"
#include "client/widget/PictureButton.h"
#include "engine/motion/Clock.h"
#include "records/skins/promotions.h"

struct downloadParam;

class BonusGame : public Node {
public:
    explicit BonusGame(const BonusSkin& skin) : skin(skin) {}

    const BonusSkin& skin;
    PictureButton* closeBtn = nullptr;  // null while the player may not leave

protected:
    void build() override;
    Rect contents() const override { return {0, 0, bonusArt::size.width, bonusArt::size.height}; }

    virtual void bonusDisplay() = 0;  // called when the pack is loaded

    using Reply = std::function<void(const Json&)>;
    enum class Refusal { shown, silent };  // `shown`: if the server refuses, the player gets a message
    void callServer(Scope& asking, std::string_view action, Reply, Refusal = Refusal::shown);
    // Sends a request that spends a token or opens a box. A player who waits for long may leave: the server credits his
    // prize all the same.
    void spend(std::string_view action, Cashier::Callbacks);

    void putCloseButton();
    Image& putCentred(Node& into, const Picture&, Spot middle);
    Node& shineBehind(Node& prize, Spot middle);  // adds turning rays behind everything else in the prize
    static void storeBalance(const BonusReply&);  // stores the balance from the reply, and lets the lobby show it

    Cashier cashier{scope()};

private:
    void preloadDone(const downloadParam&);
    Json fields() const;

    NodeLink preloading;
    Scope::Hold pack;
    Clock::Call wayOut;
};
