// Transfers run on one worker thread; replies arrive in a later tick.
#include "engine/net/Http.h"

#include "engine/motion/Ticker.h"

#include <curl/curl.h>

#include <atomic>
#include <cstdint>
#include <fstream>
#include <map>
#include <memory>
#include <mutex>
#include <optional>
#include <string_view>
#include <system_error>
#include <thread>

namespace {

constexpr long connectSeconds = 10;  // the longest wait for a connection
// Slower transfers are given up, since a game would take half an hour to load.
constexpr long leastBytesPerSecond = 8 << 10;
// Written by the caller and read by the worker in `prepare`, hence atomic. A new value counts for
// transfers that are prepared afterwards.
std::atomic<long> stallSeconds = 30;
bool postsInTurn = false;

// One request from `start` to `done`. The display thread, the worker and queued functions share it
// through `TransferPointer`. It needs no lock: `call` stays unchanged once the worker has it, the
// fields below belong to one thread at a time, and `wanted` is atomic.
struct Transfer {
    HttpCall call;
    std::atomic<bool> wanted = true;

    // For the caller, and used only on the display thread.
    std::function<void(const HttpReply&)> done;
    // May be empty: `sendHttp` sets none, and closing the scope clears it.
    std::function<void(double)> progress;
    Scope::Hold hold;

    // For the worker thread.
    std::optional<Ticker::PendingWork> pendingWork;
    std::function<bool(std::string_view piece)> addPiece;  // gets each piece of the body; returns false to give up
    std::function<void(HttpReply&)> storeBody;
    // The last percentage that was queued.
    std::int64_t percent = 0;
    curl_slist* headers = nullptr;
};
using TransferPointer = std::shared_ptr<Transfer>;

// libcurl always passes 1 as the second argument, so the third is the length in bytes. Returning 0
// for a piece that isn't empty makes libcurl abort the transfer.
std::size_t onBody(char* data, std::size_t, std::size_t size, void* transfer) {
    return (*static_cast<TransferPointer*>(transfer))->addPiece({data, size}) ? size : 0;
}

// Queues progress when the whole percentage rises, not for each piece: 255 of 1000 bytes give 25,
// and the next report comes at 260 bytes. `all` is 0 as long as the length is unknown, which
// counts as 0 percent.
int onProgress(void* transfer, curl_off_t all, curl_off_t received, curl_off_t, curl_off_t) {
    const TransferPointer& it = *static_cast<TransferPointer*>(transfer);
    if (const auto now = all > 0 ? received * 100 / all : 0; now > it->percent) {
        it->percent = now;
        // Checks `progress` in the tick, not here, since the scope may close in between and only
        // the display thread may touch that field.
        it->pendingWork->queueArrival([it, now] {
            if (it->progress) it->progress(double(now) / 100);
        });
    }
    // Any value but 0 aborts the transfer. This is how the worker notices that a scope has closed.
    return it->wanted ? 0 : 1;
}

// Whether the server may have seen a call that failed.
HttpReply::Outcome failure(CURL* handle) {
    // This moment comes after the TLS handshake and just before the request goes out. So a refused
    // port or a bad certificate leaves 0, while a timeout during the wait for an answer does not.
    curl_off_t ready = 0;  // the time when the connection was ready for sending; 0: never
    curl_easy_getinfo(handle, CURLINFO_PRETRANSFER_TIME_T, &ready);
    return ready == 0 ? HttpReply::notSent : HttpReply::lost;
}

// Owns the thread and the libcurl handles. Other threads may only fill `waiting`, under the mutex,
// and call `curl_multi_wakeup`, which libcurl allows from any thread. `running` has no lock, as it
// is left to the worker until the thread has been joined.
class Worker {
public:
    static Worker& get() {
        static Worker worker;
        return worker;
    }

    void start(TransferPointer transfer) {
        {
            const std::lock_guard lock(mutex);
            waiting.push_back(std::move(transfer));
        }
        wake();
    }
    void wake() { curl_multi_wakeup(multi); }

private:
    Worker() : multi((curl_global_init(CURL_GLOBAL_DEFAULT), curl_multi_init())), thread([this] { run(); }) {}
    // Joins first, since `end` uses `running`. Transfers that are still running end with a default
    // reply, whose outcome is `lost`, and their handles must go before `multi` does.
    ~Worker() {
        ending = true;
        wake();
        thread.join();
        while (!running.empty()) end(running.begin()->first, {});
        curl_multi_cleanup(multi);
        curl_global_cleanup();
    }

    // Sleeps in `curl_multi_poll` for a second at most. A wakeup that arrives before the sleep
    // begins makes it return at once, so a transfer that was added in between isn't delayed.
    void run() {
        while (!ending) {
            begin();
            int active = 0, left = 0;
            curl_multi_perform(multi, &active);
            while (const CURLMsg* message = curl_multi_info_read(multi, &left))
                if (message->msg == CURLMSG_DONE) onCurlDone(message->easy_handle, message->data.result);
            curl_multi_poll(multi, nullptr, 0, 1000, nullptr);
        }
    }

    // Takes the new transfers in one swap, so that `start` never waits while handles are set up.
    void begin() {
        std::vector<TransferPointer> fresh;
        {
            const std::lock_guard lock(mutex);
            fresh.swap(waiting);
        }
        for (TransferPointer& transfer : fresh) {
            CURL* const handle = curl_easy_init();
            // The transfer goes into the map before `prepare`, because libcurl keeps the address
            // of the map's pointer. Elements of a `std::map` don't move when others come or go.
            prepare(handle, running.emplace(handle, std::move(transfer)).first->second);
            curl_multi_add_handle(multi, handle);
        }
    }

    static void prepare(CURL* handle, TransferPointer& transfer) {
        const HttpCall& call = transfer->call;
        for (const auto& [name, value] : call.headers)
            transfer->headers = curl_slist_append(transfer->headers, (name + ": " + value).c_str());
        curl_easy_setopt(handle, CURLOPT_URL, call.url.c_str());
        // Other schemes fail before any connection is made, and so count as `notSent`.
        curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, "http,https");
        curl_easy_setopt(handle, CURLOPT_HTTPHEADER, transfer->headers);
        curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);
        curl_easy_setopt(handle, CURLOPT_CONNECTTIMEOUT, connectSeconds);
        // 0 sets no limit on the whole transfer, as `download` wants for big files. The limits on
        // connecting and on slow data still hold.
        curl_easy_setopt(handle, CURLOPT_TIMEOUT_MS, long(call.timeoutMs));
        curl_easy_setopt(handle, CURLOPT_LOW_SPEED_LIMIT, leastBytesPerSecond);
        curl_easy_setopt(handle, CURLOPT_LOW_SPEED_TIME, stallSeconds.load());
        curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, onBody);
        curl_easy_setopt(handle, CURLOPT_WRITEDATA, &transfer);
        // Progress is off by default. Without it `onProgress` would never run, and an abandoned
        // transfer would go on.
        curl_easy_setopt(handle, CURLOPT_NOPROGRESS, 0L);
        curl_easy_setopt(handle, CURLOPT_XFERINFOFUNCTION, onProgress);
        curl_easy_setopt(handle, CURLOPT_XFERINFODATA, &transfer);
        if (call.body.empty()) return;
        // The size is given because a body may contain zero bytes. libcurl doesn't copy the body,
        // so `call` must stay unchanged until the handle is cleaned up.
        curl_easy_setopt(handle, CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(call.body.size()));
        curl_easy_setopt(handle, CURLOPT_POSTFIELDS, call.body.data());
    }

    void onCurlDone(CURL* handle, CURLcode code) {
        long status = 0;
        curl_easy_getinfo(handle, CURLINFO_RESPONSE_CODE, &status);
        // The status is passed on even after a failure: a reply that is cut off after its headers
        // gives `lost` with code 200.
        end(handle, {code == CURLE_OK ? HttpReply::answered : failure(handle), int(status)});
    }

    void end(CURL* handle, HttpReply reply) {
        // This call may report progress once more, so the transfer must still be in `running`.
        curl_multi_remove_handle(multi, handle);
        // The handle goes first, since it still refers to the header list and the body.
        curl_easy_cleanup(handle);
        const TransferPointer transfer = running.extract(handle).mapped();
        curl_slist_free_all(transfer->headers);
        // Runs on the worker, so a slow `read` doesn't hold up the display, but other transfers
        // wait for it.
        transfer->storeBody(reply);
        // The function below keeps the transfer until a tick runs it, but in tests no tick runs while work is pending.
        // So `pendingWork` must leave the transfer first, or both would wait for ever.
        std::exchange(transfer->pendingWork, {})->queueArrival([transfer, reply = std::move(reply)] {
            transfer->hold.reset();
            transfer->progress = {};
            // Empty if the scope has closed since the reply was queued.
            if (const auto done = std::exchange(transfer->done, {})) done(reply);
        });
    }

    CURLM* multi;
    std::mutex mutex;
    std::vector<TransferPointer> waiting;
    std::map<CURL*, TransferPointer> running;
    std::atomic<bool> ending = false;
    // Declared last, since the thread uses the other members as soon as it is constructed.
    std::thread thread;
};

// `pendingWork` and `hold` are set before the worker gets the transfer, because it may finish at
// any moment from then on.
void start(Scope& scope, const TransferPointer& transfer) {
    transfer->pendingWork = Ticker::current().beginWork();
    // A weak pointer, so that the scope doesn't keep a finished transfer alive. Clearing `done`
    // here silences even a reply that is already queued.
    transfer->hold = scope.atClose([leaving = std::weak_ptr(transfer)] {
        const TransferPointer it = leaving.lock();
        if (!it) return;
        it->done = {};
        it->progress = {};
        it->wanted = false;
        Worker::get().wake();
    });
    Worker::get().start(transfer);
}

}  // namespace

void sendHttp(Scope& scope, HttpCall call, std::function<void(const HttpReply&)> done) {
    if (scope.closed()) return;
    if (postsInTurn && !call.body.empty()) Ticker::current().awaitPendingWork(60);
    const auto transfer = std::make_shared<Transfer>();
    const auto text = std::make_shared<std::string>();
    // Checks before it appends: with a limit of 20 and 15 bytes held, a piece of 6 is refused, and
    // the call ends as `lost`.
    transfer->addPiece = [text, largest = call.largestBody](std::string_view piece) {
        const bool fits = text->size() + piece.size() <= largest;
        if (fits) text->append(piece);
        return fits;
    };
    // Takes `read` out of `call` before `call` itself is moved below. A failed call leaves the
    // body empty and doesn't run `read`.
    transfer->storeBody = [text, read = std::move(call.read)](HttpReply& reply) {
        if (reply.outcome != HttpReply::answered) return;
        reply.body = std::move(*text);
        if (read) read(reply.body);
    };
    transfer->call = std::move(call);
    transfer->done = std::move(done);
    start(scope, transfer);
}

void download(Scope& scope, const std::string& url, const std::filesystem::path& path, std::size_t largest,
              std::function<void(double)> progress, std::function<void(bool)> done) {
    if (scope.closed()) return;
    std::error_code ignored;  // if the folder can't be made, opening the file fails, too
    std::filesystem::create_directories(path.parent_path(), ignored);
    // Each download has a temporary file of its own, since an abandoned one may still be closing its file when the next
    // begins.
    static int downloads = 0;
    const std::filesystem::path part = path.string() + ".part" + std::to_string(++downloads);
    const auto file = std::make_shared<std::ofstream>(part, std::ios::binary | std::ios::trunc);

    const auto transfer = std::make_shared<Transfer>();
    // Counts the bytes before writing, so a piece that would exceed `largest` never reaches the
    // file. A failed write also gives up.
    transfer->addPiece = [file, largest, received = std::size_t{0}](std::string_view piece) mutable {
        received += piece.size();
        return received <= largest && file->write(piece.data(), std::streamsize(piece.size()));
    };
    // Closes first, since that writes out what is still buffered and a failure then shows in
    // `*file`. An answer other than 200, a failed write or a failed rename removes the temporary
    // file and turns the reply into `lost`, which `done` gets as false.
    transfer->storeBody = [file, part, path](HttpReply& reply) {
        file->close();
        std::error_code failed;
        const bool complete = reply.outcome == HttpReply::answered && reply.code == 200 && *file;
        if (complete) std::filesystem::rename(part, path, failed);
        if (complete && !failed) return;
        std::filesystem::remove(part, failed);
        reply.outcome = HttpReply::lost;
    };
    transfer->call = {.url = url, .timeoutMs = 0};
    transfer->progress = std::move(progress);
    // `done` is called without a check, so unlike `progress` it must not be empty.
    transfer->done = [done = std::move(done)](const HttpReply& reply) { done(reply.outcome == HttpReply::answered); };
    start(scope, transfer);
}

void sendPostsInTurn(bool on) { postsInTurn = on; }

void setStallTimeout(long seconds) { stallSeconds = seconds; }
