// What is still there when the program runs the next time: files, small named values and secrets.
#pragma once

#include <filesystem>
#include <memory>
#include <nlohmann/json_fwd.hpp>
#include <optional>
#include <string>
#include <string_view>

// Files lie in two root folders: the application's, which is read-only, and the storage's. `find` searches them in this
// order.
namespace folders {
void set(std::filesystem::path application, std::filesystem::path storage);
// Sets the folder of the program, and the one where this system keeps data of programs called `name`.
void setForThisDevice(const std::string& name);
const std::filesystem::path& application();
const std::filesystem::path& storage();
std::optional<std::filesystem::path> find(const std::filesystem::path& relative);  // finds nothing outside the roots
}  // namespace folders

// Small named values in a file. Everybody who asks for a name gets the same object. With copies, saving a changed
// volume would overwrite the remembered login.
class Store {
public:
    static Store& named(std::string_view name);

    std::optional<std::string> text(std::string_view key) const;  // nothing if the value is missing or of another type
    std::optional<double> number(std::string_view key) const;
    void set(std::string_view key, std::string_view text);
    void set(std::string_view key, const char* text) { set(key, std::string_view(text)); }
    void set(std::string_view key, double number);
    void erase(std::string_view key);
    bool flush();  // writes a temporary file, then renames it; false if that fails: the old file stays

private:
    explicit Store(std::string file);
    struct State;
    std::shared_ptr<State> state;
};

// Protected storage, only for the remembered credential. If the device has none, nothing is remembered.
namespace secrets {
// Selects whose keys are used from now on, since all programs share the device's key ring.
void setOwner(std::string_view owner);
std::optional<std::string> get(std::string_view key);
bool set(std::string_view key, std::string_view secret);
void erase(std::string_view key);
void keepInMemory();  // keeps secrets in memory instead, until the program ends: for tests, which have no key ring
}  // namespace secrets
