/*
 * Plays Chinese chess by drags and taps in turn and compares pieces, marks, sounds and the ending
 * with the server's state. Squares are numbers in the server's order, which are turned to the
 * player's side and then to the stage before anything is tapped or looked for. After a time-out
 * has been played through, the next move resigns the game instead.
 */
#include "client/assets.h"
#include "records/ChineseChess.h"
#include "rules/chineseChess/Board.h"
#include "tour/multiplayer/TableVisit.h"

#include <cmath>

namespace multiplayer::p2p_chinesechess_multiplayer_tour {

class ChessVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    // The other side sees the board turned by half: with 90 squares and 9 files, square 0 becomes
    // 89, in row 9 and file 8. The result is a place on the upright table, which stands() compares
    // with the pieces. Taps and marks need onStage, which turns it further: (100, 200) becomes
    // (200, 540).
    Spot upright(int square) const {
        const Json& own = entryOf(table().at("match").at("players"), table().at("seatindex"));
        const int seen = own.at("side") == "red" ? square : rules::chineseChess::squares - 1 - square;
        return crossingAt(seen / rules::chineseChess::files, seen % rules::chineseChess::files);
    }

    // The table is laid out for a device that is held upright, and turned on the stage.
    Point onStage(int square) const { return {upright(square).y, 640 - upright(square).x}; }

    void move(const Json& move) override {
        if (resigns) return resign();
        const Point from = onStage(move.at("from")), to = onStage(move.at("to"));
        // Flips before it is used, so the first move is a drag, the second is made by taps, and so
        // on.
        drags = !drags;
        if (drags) {
            world.stage.press(from);
            world.stage.move(to);
            world.run(0.05);
            world.stage.release();
            return world.run(0.05);
        }
        tapAt(from);
        // The piece is picked now but not yet moved, so each of its legal targets must be marked,
        // with one mark for an empty square and another for a piece that can be taken.
        const std::string pieces = table().at("match").at("pieces");
        for (const Json& one : table().at("legal").at("moves"))
            if (const Json& target = one.at("to"); one.at("from") == move.at("from"))
                must(isMarked(pieces[target.get<std::size_t>()] == rules::chineseChess::emptySquare ? targetMark
                                                                                                    : captureMark,
                              target),
                     "a picked piece shows other targets");
        // Only the first move by taps gets a picture, since exchange returns the old value and
        // sets the flag at once.
        if (!std::exchange(hasPicked, true)) visit.savePicture("picked");
        tapAt(to);
    }

    void timeOut() override {
        TableVisit::timeOut();
        // Stays set, so the next call of move resigns.
        resigns = true;
    }

    void resign() {
        const auto ask = [this] {
            press(translate("resign"));
            world.run(0.3);  // until then, taps may have been meant for the board
        };
        // Resigning is asked for twice. The first question is answered with playing on, and
        // leaving by the back button with staying, so the game must survive both before the second
        // question ends it.
        ask();
        visit.savePicture("resign");
        press(translate("play_on"));
        world.tapPicture(backButton.key);
        world.run(0.3);
        visit.savePicture("leave");
        press(translate("stay"));
        ask();
        press(translate("resign"));
    }

    void judgeOthersMove() override { judge(); }
    void judge() override {
        const std::string pieces = table().at("match").at("pieces");
        for (int square = 0; square < rules::chineseChess::squares; ++square)
            if (const char piece = pieces[std::size_t(square)]; piece != rules::chineseChess::emptySquare)
                must(stands(piece, upright(square)), "a piece isn't where the server has it");
        judgeMarks(table().at("match"));
        for (const Json& player : table().at("match").at("players")) {
            const Json& seat = player.at("seatindex");
            const Node& plate = *find(seat == table().at("seatindex") ? ownPlate.key : seatPlate.key);
            must(
                // The plate is turned with the table, so the piece beside it lies above or below it on the stage.
                shows(chessPicture(player.at("side") == "red" ? 'K' : 'k'), near(plate, {40, 100})),
                "seat " + seat.dump() + " has the other colour");
        }
    }

    void judgeEnd() override {
        const Json& end = table().at("match").at("end");
        must(world.sees(translate("end_" + textOf(end))), "no text says that the game has ended by " + end.dump());
    }

    std::string soundOf(const News& one, const Json& before) const override {
        if (one.event != news::move) return "";
        const auto pieces = [](const Json& table) {
            const std::string all = textOf(field(table, "match", "pieces"));
            return std::ssize(all) - std::ranges::count(all, rules::chineseChess::emptySquare);
        };
        // A move that leaves fewer pieces than before has taken one, so it must sound like a
        // capture.
        return pieces(one.table()) < pieces(before) ? "capture" : std::string(sfx::play);
    }

    bool isMarked(const Art& mark, const Json& square) const {
        const Point at = onStage(square.get<int>());
        return shows(mark.key, within({at.x - 3, at.y - 3, 6, 6}));
    }

    void judgeMarks(const Json& match) const {
        const Json &last = field(match, "last"), &checked = field(match, "check");
        must(last.is_null() || (isMarked(lastMark, last.at("from")) && isMarked(lastMark, last.at("to"))),
             "the last move isn't marked");
        // Without a check, no check mark may stand anywhere. With one, both the mark on its square
        // and the sound are demanded, as && binds closer than the conditional.
        must(checked.is_null() ? !shows(checkMark.key) : isMarked(checkMark, checked) && world.hears("check"),
             "a check isn't marked or called out, or one is marked that is none");
    }

    bool stands(char piece, Spot at) const {
        const Texture wanted = assets.gameAssetsManager.texture(chessPicture(piece));
        // Looks for an image with the very texture of this piece less than 1 away from its
        // crossing, so another piece on the same square doesn't pass.
        return world.find([&](Node& node) {
            const auto* image = dynamic_cast<Image*>(&node);
            return image && image->texture() == wanted && std::hypot(image->x() - at.x, image->y() - at.y) < 1;
        });
    }

    bool drags = false, hasPicked = false, resigns = false;
};

void visit(Visit& visit) { ChessVisit(visit).play(); }

}  // namespace multiplayer::p2p_chinesechess_multiplayer_tour
