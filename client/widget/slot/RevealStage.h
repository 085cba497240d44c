// A bonus scene in which the player opens covers to find prizes. The server has decided the prizes: whichever cover the
// player touches shows the next prize of the server's list. Then the other covers show the remaining prizes, and the
// result stays until the player goes on.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/RevealSpec.h"

struct Picks {
    std::vector<slots::Prize> prizes;
    int won = 0;  // how many prizes are won, counted from the first; the others are only shown
};

// Returns the prizes in the result's list. If the list is too short, or its sum differs from the money that is paid,
// returns prizes that add up to the amounts of the result itself.
Picks picksOf(const slots::RevealSpec&, const slots::DrawResult&);

class RevealStage : public Node {
public:
    RevealStage(const slots::RevealSpec&, Picks, Done);  // the node disposes itself at the end, and then calls `Done`

protected:
    // ---- the course of the stage. Covers count from 0, in the record's order; picks count from 1.
    virtual void begin(Done);                      // shows the hints; calls `Done` when the player can pick
    virtual void open(int cover, int pick, Done);  // opens the cover; calls `Done` when its prize can be seen
    // Called after each prize; must call `Done` when the player can pick again.
    virtual void revealed(const slots::Prize&, Done);
    virtual void showResult(Done);  // shows the result; calls `Done` when the player goes on
    virtual void showPrize(int cover, const slots::Prize&, bool won);

    // Shows the next prize under this cover; returns null if no more are left.
    const slots::Prize* reveal(int cover, bool won = true);
    // Plays a clip over the cover; the returned node scales around the cover's middle.
    Node& playOver(int cover, const slots::Opening&, Done);
    Clip& pictureOf(int cover) { return *covers[std::size_t(cover)].picture; }
    Point middleOf(int cover) const;
    void putResults(Node& panel) const;
    std::string textFor(const slots::PrizeKind&, Name form, Money) const;

    const slots::RevealSpec& spec;
    std::vector<int> closed;     // the numbers of the covers that are still closed, ascending
    std::vector<Money> tallies;  // what was won of each kind of prize, in the order of the record

    void build() override;

private:
    struct CoverView {
        PictureButton* button;
        Clip* picture;
    };
    void addCovers();
    void allowPicks(bool);
    void light(bool);
    void markOpen(int cover);
    void pick(int cover);
    void goOn();
    void showRest();
    void tally(const slots::Prize&);

    const Picks picks;
    const Done done;
    std::vector<CoverView> covers;
    std::vector<Text*> tallyTexts;
    Node* hint = nullptr;              // the hints that stay visible during the picks
    double shade = 0;                  // by how much the closed covers are dimmed
    int picksMade = 0, nextPrize = 0;  // `nextPrize`: the index of the next prize in the list
    Steps steps{scope()};
};

// Opens the scene over the game, with the prizes of the shown result.
template <class Stage = RevealStage>
void reveal(const Playfield& field, const slots::RevealSpec& spec, Done done) {
    field.screen.make<Stage>(spec, picksOf(spec, *field.round.shown), std::move(done));
}
