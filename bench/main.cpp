// Measures speed, and prints one JSON object a line. With words as arguments, it runs only the benchmarks that have one
// of them in their names.
#include "bench/boardTick.h"
#include "bench/FastestDrawing.h"
#include "bench/lobbyTick.h"
#include "bench/lotteryTick.h"
#include "bench/memory.h"
#include "bench/serverTableTick.h"
#include "bench/slotFrames.h"
#include "bench/slotReturn.h"
#include "bench/slotTick.h"
#include "bench/tableTick.h"
#include "bench/TreeDrawing.h"
#include "bench/waiting.h"
#include "engine/Application.h"
#include "engine/assets/AssetManager.h"
#include "engine/display/Image.h"
#include "engine/text/Text.h"
#include "records/multiplayer/MultiplayerSpec.h"

#include <time.h>
#include <algorithm>
#include <chrono>
#include <cstdio>
#include <functional>
#include <string>
#include <string_view>
#include <vector>

namespace {

// With one of these arguments, the program shows only its first frame, or only the login.
constexpr std::string_view firstFrame = "--first-frame", login = "--login";

// For work in this process. Time in which the thread waits or other programs run isn't counted.
double nowInMicroseconds() {  // processor time of this thread
    timespec now;
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &now);
    return double(now.tv_sec) * 1e6 + double(now.tv_nsec) / 1e3;
}

// Takes a copy, because `nth_element` reorders the values. There must be at least one; of an even
// number, it returns the upper of the two in the middle.
double median(std::vector<double> of) {
    std::ranges::nth_element(of, of.begin() + std::ptrdiff_t(of.size() / 2));
    return of[of.size() / 2];
}

// Returns how many microseconds a call of `work` takes.
double timeOf(const std::function<void()>& work) {
    // The average of several calls evens out the cost of reading the clock. `work` must bear being
    // repeated: a frame function moves its scene on by 20 frames here.
    constexpr int calls = 20;
    const double before = nowInMicroseconds();
    for (int call = 0; call < calls; ++call) work();
    return (nowInMicroseconds() - before) / calls;
}

// Makes 200 * 20 = 4000 calls. Each of the 200 values is already an average, and their median
// drops rounds that were disturbed.
double medianTimeOf(const std::function<void()>& work) {
    std::vector<double> times;
    for (int round = 0; round < 200; ++round) times.push_back(timeOf(work));
    return median(times);
}

const Texture& atlas() {
    // Loaded at the first call and kept until the program ends, so later benchmarks don't load it
    // again. Loading advances with the ticks of a stage, which is needed only for this.
    static const Texture picture = [] {
        Stage stage;
        AssetManager assets;
        assets.enqueue(ATLAS);
        assets.load(stage.scope(), [](double) {});
        while (assets.isLoading()) stage.tick();
        return assets.texture("atlas");
    }();
    return picture;
}

// How many times slower the display tree draws the busy scene than the hand-written loop of `FastestDrawing`. Both are
// measured in turns, so that other programs on the machine slow both down equally.
double busyRatio() {
    FastestDrawing fastest(false);
    TreeDrawing tree(false, atlas());
    std::vector<double> ratios;
    // Both scenes start from the same seed and move 20 frames a round, so each ratio compares the
    // same pictures. Taking the ratio within a round, before the median, cancels a slowdown that
    // lasts for both: 60 us against 40 us gives 1.5, and so does 90 against 60.
    for (int round = 0; round < 300; ++round) {
        const double least = timeOf([&] { fastest.frame(); });
        ratios.push_back(timeOf([&] { tree.frame(); }) / least);
    }
    return median(ratios);
}

double restTime() {
    TreeDrawing tree(true, atlas());
    return medianTimeOf([&] { tree.frame(); });
}

// The temporary drawing lives until the end of the whole expression, so its canvas is still there
// when the batches are counted.
double drawCalls(bool resting) { return double(TreeDrawing(resting, atlas()).frame().batches().size()); }

double textTime() {
    Text text("", {.size = 28});
    int number = 10000000;
    return medianTimeOf([&] {
        text.text(std::to_string(number += 1234577));
        text.textBounds();
    });
}

// The child process that `startTime` launches with `--first-frame` runs this. The picture must be
// taken before `main` prints, as that output stops the clock.
void showFirstFrame() {
    Application application("First frame");
    Node& root = application.stage().root();
    root.make<Image>(atlas());
    root.make<Text>("Welcome", TextStyle{.size = 40}).at(500, 300);
    application.takePicture();
}

// The milliseconds from the start of `program` until it has shown `shown`: its first frame, or the login.
double startTime(const std::string& program, std::string_view shown) {
    std::vector<double> times;
    for (int start = 0; start < 5; ++start) {
        // Wall time, because the work happens in another process, which the clock of this thread
        // wouldn't count.
        const auto before = std::chrono::steady_clock::now();
        FILE* output = popen((program + ' ' + std::string(shown)).c_str(), "r");
        // Blocks until the child writes its first byte, which is the "s" of "shown".
        std::fgetc(output);
        times.push_back(std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - before).count());
        // Waits for the child to end, so that two starts never overlap. Its shutdown isn't part of
        // the time, which was taken above.
        pclose(output);
    }
    return median(times);
}

}  // namespace

int main(int count, char** arguments) {
    std::vector<std::string_view> words(arguments + 1, arguments + count);
    // These options count only as the first word; anywhere else they are taken as parts of
    // benchmark names.
    if (!words.empty() && (words[0] == firstFrame || words[0] == login)) {
        words[0] == login ? showLogin() : showFirstFrame();
        std::puts("shown");
        // `startTime` waits at the other end of a pipe, where output is buffered. Without this,
        // the text would leave only at exit, and the shutdown would be measured too.
        std::fflush(stdout);
        return 0;
    }

    // The comma makes the exit status 0, which `measuredMemory` demands from the child that it
    // starts with this option.
    if (!words.empty() && words[0] == memoryOption) return playForMemory(std::span(words).subspan(1)), 0;

    // `value` does the measuring when it is called, so building the list below costs next to
    // nothing, and benchmarks that aren't selected never run.
    struct Measure {
        std::string name;
        const char* unit;
        std::function<double()> value;
        // Must match a word exactly, while for `name` a part is enough. "memory" thus selects
        // three benchmarks whose names don't contain it. They share one run of the child, whose
        // result `measuredMemory` keeps.
        std::string_view subject = {};  // another word that selects this benchmark
    };
    std::vector<Measure> measures = {
        {"frame_busy_ratio", "times the fastest drawing", busyRatio},
        {"frame_rest_us", "us", restTime},
        {"draw_calls_busy", "calls", [] { return drawCalls(false); }},
        {"draw_calls_rest", "calls", [] { return drawCalls(true); }},
        {"text_layout_us", "us", textTime},
        {"table_tick_us", "us", [] { return tableTickTime(timeOf); }},
        {"shared_table_tick_us", "us", [] { return sharedTickTime(timeOf); }},
        {"dice_tick_us", "us", [] { return diceTickTime(timeOf); }},
        {"lobby_scroll_tick_us", "us", [] { return lobbyTickTime(timeOf, "pellory"); }},
        {"personal_scroll_tick_us", "us", [] { return lobbyTickTime(timeOf, "tamrel"); }},
        {"tabbed_scroll_tick_us", "us", [] { return lobbyTickTime(timeOf, "selkirt"); }},
        {"tile_poll_tick_us", "us", [] { return pollTickTime(nowInMicroseconds, "tolvane_my_kiosk"); }},
        {"lobby_poll_tick_us", "us", [] { return pollTickTime(nowInMicroseconds, "pellory"); }},
        {"personal_poll_tick_us", "us", [] { return pollTickTime(nowInMicroseconds, "tamrel"); }},
        {"tabbed_poll_tick_us", "us", [] { return pollTickTime(nowInMicroseconds, "selkirt"); }},
        {"battle_tick_us", "us", [] { return boardTickTime("runlight_tarquessel", "all_light boss2"); }},
        {"ring_tick_us", "us", [] { return boardTickTime("runlight_yorvanter", "all_light"); }},
        {"track_tick_us", "us", [] { return boardTickTime("race_horse", "jackpot win"); }},
        {"raven_tick_us", "us", [] { return boardTickTime("race_altravenn", "jackpot win"); }},
        {"pond_tick_us", "us", [] { return boardTickTime("race_zanterrow", "jackpot win"); }},
        {"shoe_cut_tick_us", "us", [] { return shoeCutTickTime(timeOf); }},
        {"blackjack_tick_us", "us", [] { return bankerTickTime("casino_blackjack", timeOf); }},
        {"poker_tick_us", "us", [] { return pokerTickTime(timeOf); }},
        {"domino_tick_us", "us", [] { return bankerTickTime("casino_domino", timeOf); }},
        {"lottery_tick_us", "us", [] { return lotteryTickTime(timeOf); }},
        {"start_ms", "ms", [&] { return startTime(arguments[0], firstFrame); }},
        {"start_to_login", "ms", [&] { return startTime(arguments[0], login); }},
        {"pack_load", "ms", packLoadTime},
        {"pack_load_longest_tick", "ms", longestPackTick},
        {"resident_in_slot_mb", "MB", [&] { return measuredMemory(arguments[0]).inSlot; }, "memory"},
        {"resident_while_loading_mb", "MB", [&] { return measuredMemory(arguments[0]).loading; }, "memory"},
        {"resident_growth_percent", "%", [&] { return measuredMemory(arguments[0]).growth; }, "memory"},
    };
    for (const auto* slot : slots::all()) {
        const std::string id(slot->id);
        // Captured by value, since `slot` is gone when the function is called in the last loop.
        measures.push_back({"tick_of_" + id, "us", [=] { return slotTickTime(*slot, medianTimeOf); }});
        measures.push_back({"picture_of_" + id, "ms, the longest", [=] { return slowestFrameExcess(slot->id); }});
        measures.push_back({"return_of_" + id, "% of the bets", [=] { return slotReturn(*slot); }});
    }
    for (const auto* table : multiplayer::all())
        measures.push_back({"tick_of_" + std::string(table->id), "us, the longest",
                            [=] { return longestTickAt(table->id, nowInMicroseconds); }});
    // "return slot_x" measures only this game's return to players, "tick slot_x" its tick, and "picture slot_x" its
    // slowest frame.
    std::string_view kind;
    // Needs a second word. "tick" alone stays an ordinary word and selects every name that
    // contains it, such as `table_tick_us`.
    if (words.size() > 1 && (words[0] == "return" || words[0] == "tick" || words[0] == "picture")) {
        kind = words[0];
        // What remains are names of games. After "return slot_x", `kind` is "return" and the only
        // word is "slot_x", so `return_of_slot_x` runs but `tick_of_slot_x` doesn't.
        words.erase(words.begin());
    }
    for (const Measure& m : measures) {
        const auto named = [&](std::string_view word) {
            return word == m.subject || m.name.find(word) != std::string::npos;
        };
        // An empty `kind` is the start of every name, and without words nothing is filtered: a
        // call without arguments runs all benchmarks. Of several words, one match is enough.
        if (!m.name.starts_with(kind) || (!words.empty() && std::ranges::none_of(words, named))) continue;
        // The value is measured while the arguments are evaluated, and printed with four
        // significant digits: 0.123456 becomes 0.1235.
        std::printf("{\"name\":\"%s\",\"value\":%.4g,\"unit\":\"%s\"}\n", m.name.c_str(), m.value(), m.unit);
        // Sends each result on at once, even into a pipe, as the next benchmark may take long.
        std::fflush(stdout);
    }
}
