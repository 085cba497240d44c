// The base class of the promotions' pop-ups. A pop-up loads its own pack, drops the pack when it closes, and sends its
// requests to the server's module `market`.
#pragma once

#include "client/manager/Cashier.h"
#include "client/widget/bonus/BonusReply.h"
#include "client/widget/PictureButton.h"
#include "records/skins/promotions.h"

struct downloadParam;

class BonusGame : public Node {
public:
    explicit BonusGame(const BonusSkin& skin) : skin(skin) {}

    const BonusSkin& skin;
    PictureButton* closeBtn = nullptr;  // null until the player may leave

protected:
    void build() override;
    Rect contents() const override { return {0, 0, bonusArt::size.width, bonusArt::size.height}; }

    virtual void bonusDisplay() = 0;  // called when the pack is loaded

    using Reply = std::function<void(const Json&)>;
    enum class Refusal { shown, silent };  // whether a refusal brings up a message
    void callServer(Scope& asking, std::string_view action, Reply, Refusal = Refusal::shown);
    void pay(std::string_view action, Cashier::Effect);  // for requests that spend a token or open a box

    void putCloseButton();
    Image& putCentred(Node& into, const Picture&, Spot middle);
    Node& shineBehind(Node& prize, Spot middle);  // adds turning rays beneath everything else in the prize
    static void takeBalance(const BonusReply&);   // takes over the reply's balance, and lets the lobby show it

    Cashier cashier{scope()};

private:
    void preloadDone(const downloadParam&);
    Json fields() const;

    NodeLink preloading;
    Scope::Hold pack;
};
