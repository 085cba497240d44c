// What playing a lobby of wallets has in common, however its pages look.
#pragma once

#include "client/Enviroment.h"
#include "records/skins/BrandSkins.h"
#include "tour/LobbyJudge.h"
#include "tour/PopUpPlayer.h"

class LobbyPlayer : public PopUpPlayer {
public:
    explicit LobbyPlayer(Visit& visit) : PopUpPlayer(visit, "lobby") {}

    static constexpr std::string_view gameToPlay = "slot_velmoriad";

protected:
    // What the player does.
    void tapClip(const ClipArt&);
    void tapPicture(std::string_view key);
    void tapLabel(std::string_view key);
    void type(int fieldFromTop, Node& form, const std::string& text);
    void home();
    void closePopUp();
    void enter(std::string_view game);
    void openTablesOf(std::string_view game);

    // What the operator does.
    void refuse(const std::string& action);
    void ignore(const std::string& action);
    void withSlowReplies(std::string_view action, const Fn& meanwhile);  // each reply to the action takes two seconds
    void openBeforeReply(std::string_view action,
                         const Fn& open);  // opens a page, and judges it before its reply comes
    // What `ask` asks for is refused, then not answered: the player is told, and `usable` holds again.
    void withstand(const std::string& action, const Fn& ask, const std::function<bool()>& usable);

    void mustShow(Money balance) const;
    bool hasPortrait(int number) const;  // from 0, in the lobby's frame
    bool hasCoin(std::string_view wallet) const {
        return world.shows(std::string("icons/").append(wallet).append("Coin"));
    }
    Json latestPoll() const { return world.server.lastReply(skins.calls()->action); }  // by the latest poll
    void lookAtList(std::string_view wallet, const PagedGrid&);                        // the list that is open

    // Each of these also meets a refusal or a lost answer.
    void topUp(const TouchClip& button);
    void changePassword();                                  // from the open settings
    void fillInPassword(const Fn& confirm);                 // in the open form
    void muteEffects(const SwitchSkin&, const Fn& reopen);  // in the open settings
    void chooseAvatar();                                    // from the open list; he ends up with the fourth
    void hearOfTopUp();                                     // after a poll that was lost
    // Enters the lobby twice without its first reply, and then with it.
    void arriveWithout(const Fn& mustBeBuilt);
    void pickTable();
    void leaveTable();
    void returnToTable();
    void pickRoom();

    void turnPage(const PagedGrid&);          // from the first to the second
    void playLiveRoom(const PlatformsSkin&);  // one of the live rooms that are shown
    void playAGame(std::string_view wallet);  // a game that is paid from this wallet
    void backFromGame(Money balance);         // to the lobby, which must show this balance at once

    const Brand& brand = Enviroment::brand();
    const BrandSkins& skins = *brand.skins;
    const LobbyJudge judge{visit};
};
