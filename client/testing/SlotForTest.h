// A slot's screen with blank pictures, and with a server that sends the replies that the test has prepared.
#pragma once

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/testing/ServerForTest.h"
#include "engine/display/Stage.h"
#include "engine/ui/Navigator.h"

#include <gtest/gtest.h>

template <class T>
T* firstIn(Node& node) {
    if (auto* found = dynamic_cast<T*>(&node)) return found;
    for (const auto& child : node.children())
        if (T* found = firstIn<T>(*child)) return found;
    return nullptr;
}

class SlotForTest : public testing::Test {
public:
    using Window = std::vector<std::vector<std::string>>;
    static constexpr Money balance = 10'000;  // when the game opens; the stake is then 10, of {5, 10, 50}, on all lines
    static constexpr int itemAward = 20, cashAward = 1;

    // A spin that wins `amount` on the first three cells of line 2. The symbols depend on `amount`; none is a scatter.
    static Json spin(Money amount, int freeSpins = 0, std::vector<Json> freeGames = {});
    static Json with(Json spin, const Json& more);
    static Json draw(Money balanceAfter, Json spin, int award = 0, Money awarded = 0);
    static Window windowOf(const Json& spin, bool free = false, int columns = 5);

protected:
    SlotForTest();
    ~SlotForTest() override;

    void open(const slots::SlotSpec&, SlotMaker = screenOf);  // with the guide closed
    void open(std::string_view id) { open(*slots::find(id)); }

    bool tap(Node&);
    bool tap(slots::Role role) { return tap(bar->button(role)); }
    // Whether the button works, though it may ignore taps for the moment after it has lit up.
    bool live(slots::Role role) { return bar->button(role).visible() && bar->button(role).touchable(); }
    void play(Json reply);  // taps SPIN, with `balance` in the header
    int draws() const { return int(server.requests("draw" + std::string(field().spec.module)).size()); }
    void confirm();  // closes a message or a prize
    // Taps GAMBLE to stake the win that has just been shown. `dealt`: what the server's reply says besides the amount.
    DoubleUpPanel* stakeWin(Money amount, const Json& dealt = Json::object());

    bool until(const std::function<bool()>&, double seconds = 200);
    void tapWaitingButtons();
    // Taps whatever waits for the player until he can choose his stake again, and returns the seconds that this took.
    double playToIdle(double limit = 200);

    static std::vector<PictureButton*> buttonsIn(Node&);
    static std::vector<std::string> textsIn(Node&);  // texts that are seen
    const Playfield& field() const { return screen->playfield(); }

    Stage stage;
    Navigator& nav = stage.root().make<Navigator>();
    ServerForTest server;
    Slot* screen = nullptr;
    ControlBar* bar = nullptr;
    game_header* header = nullptr;

private:
    void close();
};
